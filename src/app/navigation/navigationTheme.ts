import type { ResourceEntity } from '../../resources/ResourceEntity';

/** What the server sets of the bottom bar. Its icons count only when there is one for every tab. */
export function navigationTheme(entries: readonly ResourceEntity[], tabs: number) {
  const named = (title: string) => entries.filter(entry => entry.title === title);
  const pictures = (title: string) => named(title).flatMap(entry => entry.imgUrl ?? []);
  const selected = pictures('select_gif');
  const unselected = pictures('unselect_image');
  const complete = selected.length >= tabs && unselected.length >= tabs;
  return {
    background: pictures('background').at(-1),
    /** Shows a selected tab that nobody has tapped yet, in place of an animation. */
    still: (tab: number) => named('select_image').findLast(entry => entry.sort === tab + 1)?.imgUrl,
    icons: complete ? selected.map((picture, i) => ({ selected: picture, unselected: unselected[i]! })) : [],
    size: { width: length(named('icon_width')), height: length(named('icon_height')) },
  };
}

function length(entries: readonly ResourceEntity[]) {
  const value = Number(entries.at(-1)?.content || Number.NaN);
  return value > 0 ? value : 26;
}
