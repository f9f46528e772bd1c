import { observer } from 'mobx-react-lite';
import { type ReactNode, useLayoutEffect, useRef } from 'react';
import { flushSync } from 'react-dom';
import { scrollerOf } from '../../../kit/list/scroller';
import { RoundedButton } from '../../../kit/RoundedButton';
import { EmptyView } from '../../../kit/state/EmptyView';
import { LoadingWidget } from '../../../kit/state/LoadingWidget';
import type { LeagueChannelEntity } from '../../LeagueChannelEntity';
import type { ChannelAreaEntity } from '../ChannelAreaEntity';
import { CountryMenu } from './CountryMenu';
import type { LeagueBrowserController } from './LeagueBrowserController';

interface Props {
  browser: LeagueBrowserController;
  /** Draws a league. */
  children: (league: LeagueChannelEntity) => ReactNode;
  /** Whether a league is offered; all are by default. */
  has?: (league: LeagueChannelEntity) => boolean;
  /** Said of a country of which no league is offered. */
  empty?: string;
}

/**
 * All leagues of a sport by area and country. It takes part in a scroller, at the top of which the areas and the countries
 * stay.
 */
export const LeagueBrowser = observer((props: Props) => {
  const { areas } = props.browser;
  return <LoadingWidget load={areas}>{() => <Areas {...props} />}</LoadingWidget>;
});

const barHeight = 44;

/** How far below the bar of areas something stands. */
const offsetOf = (element: Element) =>
  element.getBoundingClientRect().top - scrollerOf(element).getBoundingClientRect().top - barHeight;

const Areas = observer((props: Props) => {
  const { browser } = props;
  const { areas, area } = browser;
  const root = useRef<HTMLDivElement>(null);
  const countries = useRef<HTMLDivElement>(null);

  useLayoutEffect(() => {
    const listening = new AbortController();
    const follow = () => {
      const sections = Array.from(countries.current!.children);
      const first = sections.findIndex(section => offsetOf(section) + section.clientHeight > 1);
      if (first >= 0) browser.markCountry(first);
    };
    const frame = scrollerOf(root.current!);
    frame.addEventListener('scroll', follow, { passive: true, signal: listening.signal });
    const resized = new ResizeObserver(() => root.current!.style.setProperty('--frame', `${frame.clientHeight}px`));
    resized.observe(frame);
    return () => {
      listening.abort();
      resized.disconnect();
    };
  }, [browser]);

  function showArea(area: ChannelAreaEntity) {
    flushSync(() => browser.showArea(area));
    const above = offsetOf(root.current!) + barHeight;
    if (above < 0) scrollerOf(root.current!).scrollTop += above;
  }

  function showCountry(index: number) {
    const country = countries.current!.children[index]!;
    scrollerOf(country).scrollTop += offsetOf(country);
    browser.markCountry(index);
  }

  return (
    // It fills the frame whatever it holds, so that the areas stay where they are tapped.
    <div ref={root} className="flex min-h-(--frame) shrink-0 grow flex-col bg-white">
      <div className="hide-bar sticky top-0 z-2 flex h-44 shrink-0 items-center gap-10 overflow-x-auto bg-white px-16">
        {areas.value!.map(each => (
          <RoundedButton
            key={each.area}
            pressed={each === area}
            className={`h-24 min-w-60 shrink-0 border px-8 text-14 ${each === area ? 'border-brand' : 'border-faint text-sub'}`}
            onTap={() => showArea(each)}
          >
            {each.area}
          </RoundedButton>
        ))}
      </div>
      <div className="flex grow">
        <CountryMenu browser={browser} onTap={showCountry} />
        <div ref={countries} className="min-w-0 flex-1 px-8">
          <Countries {...props} />
        </div>
      </div>
    </div>
  );
});

const Countries = observer(({ browser: { countries }, children, has = () => true, empty }: Props) => {
  if (!countries.length) return <EmptyView fill />;
  return countries.map(({ country, list }, i) => {
    const leagues = (list ?? []).filter(has);
    return (
      // Also the last one can be scrolled to the top.
      // biome-ignore lint/suspicious/noArrayIndexKey: a country is its place
      <section key={i} aria-label={country ?? ''} className="last:min-h-[calc(var(--frame)-44px)]">
        <h3 className="flex h-38 items-center pl-8 font-bold text-13">{country}</h3>
        {leagues.length > 0 ? (
          <ul className="grid grid-cols-[repeat(4,54px)] justify-between pb-10">
            {leagues.map(league => (
              <li key={league.leagueId} className="h-75">
                {children(league)}
              </li>
            ))}
          </ul>
        ) : (
          <p className="flex h-75 items-center justify-center text-13 text-faint">{empty}</p>
        )}
      </section>
    );
  });
});
