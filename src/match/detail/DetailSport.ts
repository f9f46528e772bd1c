import type { ReactNode } from 'react';
import type { MatchFocusStore } from '../../account/MatchFocusStore';
import type { Failure } from '../../core/Failure';
import type { How } from '../../core/Load';
import type { Route } from '../../core/Route';
import type { Sport } from '../../sport/Sport';

/** A tab of the page of a match. Its view finds the match with `useMatch`. */
interface DetailTab<Head> {
  title: string;
  /** Whether this match has it. */
  has(head: Head): boolean | null;
  load: Route['load'];
  /** The number of a tap on it, for the analytics. */
  event: number;
}

interface DetailTeam {
  name: string;
  logo: string | null;
}

export type Side = 'home' | 'guest';

/** Both sides of a match. */
export type Sides<T> = Readonly<Record<Side, T>>;

/** All that tells the page of a football match from that of a basketball match. */
export interface DetailSport<Head> extends Sport {
  getHead(id: number, how: How): Promise<Head | Failure>;
  /** In their order. */
  tabs: readonly DetailTab<Head>[];
  /** The tab that a match opens on. Without one of this title it is the first. */
  firstTab(head: Head): string;
  /** Whether it stays open when the match goes on. Otherwise a match that begins shows itself to who has chosen no tab. */
  keepsFirstTab: boolean;
  /** Whether the head of the match can change now; there is none until it has been loaded. */
  isOpen(head: Head | null): boolean;

  teamsOf(head: Head | null): Sides<DetailTeam>;
  /** From the left, or from the top. */
  sides: readonly [Side, Side];
  leagueOf(head: Head | null): { id: number; name: string };

  /** Whether a live video starts by itself. */
  hasVideo(head: Head): boolean;
  videoTitle(head: Head | null): string;
  /** Whether the user is told that another one plays in the place of the expert for whom they came. */
  tellsOfOtherVideo: boolean;

  followed: MatchFocusStore;
  /** The numbers of the star, for the analytics. */
  starEvents: { follow: number; unFollow: number };

  /** The height of the header, without the status bar. */
  headerHeight: number;
  Header(props: { head: Head | null }): ReactNode;
  /** Stands in the bar while the header is open … */
  Title(props: { head: Head | null }): ReactNode;
  /** … and once it has folded away. */
  FoldedTitle(props: { head: Head | null }): ReactNode;
}
