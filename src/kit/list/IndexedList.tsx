import { type ReactNode, useRef } from 'react';
import { IndexBar } from './IndexBar';

interface Props<T> {
  groups: readonly T[];
  renderGroup: (group: T) => ReactNode;
}

/** Groups of a list that letters down its right side lead to. */
export function IndexedList<T extends { indexTag: string }>({ groups, renderGroup }: Props<T>) {
  const list = useRef<HTMLDivElement>(null);
  const tags = [...new Set(groups.map(({ indexTag }) => indexTag))];
  return (
    <div className="relative h-full">
      <div ref={list} className="h-full overflow-y-auto">
        {groups.map(group => (
          <section
            key={group.indexTag}
            // The browser lays out only the groups near the screen.
            className="[contain-intrinsic-size:auto_120px] [content-visibility:auto]"
          >
            {renderGroup(group)}
          </section>
        ))}
      </div>
      <IndexBar
        tags={tags}
        onTag={tag => {
          const section = list.current!.children[groups.findIndex(group => group.indexTag === tag)] as HTMLElement;
          list.current!.scrollTop = section.offsetTop;
        }}
      />
    </div>
  );
}
