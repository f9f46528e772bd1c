import { observer } from 'mobx-react-lite';
import { useLayoutEffect, useRef } from 'react';
import { SideMenu } from '../../../kit/SideMenu';
import type { LeagueBrowserController } from './LeagueBrowserController';

const rowHeight = 44;
/** How far from the top of the menu the marked country may stand. */
const most = 300;

interface Props {
  browser: LeagueBrowserController;
  onTap: (index: number) => void;
}

/** The countries of an area. The one whose leagues stand at the top is marked, and stays in sight. */
export const CountryMenu = observer(({ browser: { countries, countryIndex }, onTap }: Props) => {
  const menu = useRef<HTMLDivElement>(null);

  useLayoutEffect(() => {
    const { scrollTop, clientHeight } = menu.current!;
    const top = countryIndex * rowHeight;
    const room = Math.min(most, clientHeight - rowHeight);
    if (top < scrollTop) menu.current!.scrollTo({ top });
    else if (top > scrollTop + room) menu.current!.scrollTo({ top: top - room });
  }, [countryIndex]);

  return (
    <div className="w-80 shrink-0 bg-[#f5f7fa]">
      <div className="sticky top-44 flex max-h-[calc(var(--frame)-44px)]">
        <SideMenu
          ref={menu}
          titles={countries.map(({ country }) => country ?? '')}
          selectedIndex={countryIndex}
          onTap={onTap}
          entryClass="h-44 *:last:line-clamp-2"
        />
      </div>
    </div>
  );
});
