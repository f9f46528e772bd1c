import type { ReactNode } from 'react';
import type { PageOptions } from './Page';
import type { Type } from './record';

export type View<Props> = (props: Props) => ReactNode | Promise<ReactNode>;

/** What the app has to know of a page that opens by name. */
interface PageFacts {
  /** Whether the analytics see it start and end; they do by default. */
  tracked?: boolean;
  /** Whether what it shows can be kept in the floating window. */
  keepable?: boolean;
  /** The views that it is put together from, fetched along with it when it is likely to open. */
  parts?(): Promise<readonly Pick<Route, 'load'>[]>;
}

/** A page that opens by name. Its module is loaded when it first opens. */
export interface Route extends Omit<PageOptions, 'args'>, PageFacts {
  /** A page when absent. */
  kind?: 'dialog' | 'sheet';
  /** Reads what it is opened with. Links bring anything: what can't be read opens no page. */
  args?: Type<unknown>;
  load(): Promise<{ default: View<object> }>;
}

/** A route whose view gets the arguments that it names. */
export const page = <Args>(route: PageFacts & Omit<Route, 'args' | 'load'> & Typed<Args>) =>
  route as unknown as Omit<Route, 'args'> & { args: Type<Args> };

interface Typed<Args> {
  args: Type<Args>;
  load(): Promise<{ default: View<{ args: Args }> }>;
}

/** The pages that open by name, each with the arguments that it takes: `app/routes.ts` fills it. */
export interface Routes {}

export type RouteName = keyof Routes;
