import { type ComponentType, type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import { fetchedView, fetchView } from '../core/fetchView';
import { Guard } from '../core/Guard';
import { log } from '../core/log';
import type { Route } from '../core/Route';
import { network } from '../platform/network';
import { startAnewFor } from '../platform/startAnewFor';

interface Props {
  load: Route['load'];
  waiting?: ReactNode;
  /** Stands in for a view that can't be fetched. It comes by itself as soon as there is a connection. */
  failed?: (retry: () => void) => ReactNode;
}

/** A view that is fetched when it is first drawn. */
export function LoadedView({ load, waiting: placeholder, failed }: Props) {
  const [View, setView] = useState(() => fetchedView(load) as ComponentType | undefined);
  const [attempt, setAttempt] = useState(1);
  const [failure, setFailure] = useState(0);
  /** Whether the user waits for this attempt, and not only for a connection. */
  const isAsked = useRef(true);

  const fail = useEffectEvent((error: unknown) => {
    log('view', error);
    setFailure(attempt);
    // Where nothing tells of the failure, nobody waits for the view.
    if (failed && isAsked.current) void startAnewFor(error);
    isAsked.current = false;
  });

  useEffect(() => {
    if (View) return;
    const waiting = new AbortController();
    const show = (view: unknown) => waiting.signal.aborted || setView(() => view as ComponentType);
    fetchView(load).then(show, error => waiting.signal.aborted || fail(error));
    // A connection is told of a little before it carries anything.
    const tryAgain = () => setTimeout(() => waiting.signal.aborted || setAttempt(attempt + 1), 500);
    network.onChange(connection => connection !== 'none' && tryAgain(), waiting.signal);
    return () => waiting.abort();
  }, [View, load, attempt]);

  const fallback = failed?.(() => {
    isAsked.current = true;
    setAttempt(attempt + 1);
  });
  if (!View) return failure === attempt ? fallback : placeholder;
  return (
    <Guard key={attempt} fallback={fallback}>
      <View />
    </Guard>
  );
}
