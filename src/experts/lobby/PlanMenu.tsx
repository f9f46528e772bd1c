import { observer } from 'mobx-react-lite';
import { type ReactNode, useEffect } from 'react';
import { pages } from '../../core/pages';
import type { Filter } from '../../plans/PlanSearchParamsEntity';
import type { ExpertLobbyController } from './ExpertLobbyController';
import { allPlans, choiceOf, type PlanMenuChoice } from './PlanMenuChoice';

interface Props {
  lobby: ExpertLobbyController;
  onChoice: (choice: PlanMenuChoice) => void;
}

/** The menu that hangs under the tabs of the lobby and filters the plans on football. */
export const PlanMenu = observer(({ lobby, onChoice }: Props) => {
  const { kind, playType, league } = lobby.menu.value ?? {};
  const groups = [
    { title: '比赛所属分类', key: 'kind', filters: kind },
    { title: '玩法分类', key: 'playType', filters: playType },
    { title: '联赛分类', key: 'leagueId', filters: league },
  ] as const;
  const chosen = lobby.menuChoice.value;
  const { showMenu } = lobby;
  const close = () => lobby.toggleMenu(false);

  useEffect(() => {
    if (!showMenu) return;
    pages.takeBack = () => lobby.toggleMenu(false);
    return () => {
      pages.takeBack = null;
    };
  }, [lobby, showMenu]);

  return (
    <div className={`absolute inset-x-0 top-40 bottom-0 z-2 ${showMenu ? '' : 'pointer-events-none'}`}>
      {showMenu && (
        <button
          type="button"
          aria-label="收起筛选"
          className="absolute inset-0 touch-none bg-black/50"
          onClick={close}
          onTouchMove={close}
        />
      )}
      <div
        className={`relative flex max-h-full origin-top flex-col gap-12 overflow-y-auto overscroll-contain border-line border-t-[0.5px] bg-white px-16 py-12 text-12 transition-[scale,visibility] duration-100 ${showMenu ? '' : 'invisible scale-y-0'}`}
      >
        <Cells>
          <Cell name="全部方案" pressed={chosen.key === null} onTap={() => onChoice(allPlans)} />
        </Cells>
        {groups.map(
          ({ title, key, filters }) =>
            !!filters?.length && (
              <section key={key}>
                <h3 className="pb-12 font-medium">{title}</h3>
                <Cells>
                  {filters.map(filter => (
                    <Cell
                      key={filter.type}
                      name={filter.name}
                      pressed={chosen.key === key && chosen.type === filter.type}
                      onTap={() => onChoice(choiceOf(key, filter, chosen))}
                    />
                  ))}
                </Cells>
              </section>
            ),
        )}
      </div>
    </div>
  );
});

const Cells = ({ children }: { children: ReactNode }) => (
  <div className="grid grid-cols-4 gap-x-8 gap-y-12">{children}</div>
);

interface CellProps {
  name: Filter['name'];
  pressed: boolean;
  onTap: () => void;
}

/** A long name takes the room of two: cut, it would read like others. */
const Cell = ({ name, pressed, onTap }: CellProps) => (
  <button
    type="button"
    aria-pressed={pressed}
    className={`touch-40 h-28 truncate rounded-4 border-[0.5px] border-hollow px-2 aria-pressed:border-brand/40 aria-pressed:bg-brand/10 aria-pressed:text-brand ${(name?.length ?? 0) > 6 ? 'col-span-2' : ''}`}
    onClick={onTap}
  >
    {name}
  </button>
);
