import { type PointerEvent, useState } from 'react';

interface Props {
  /** One character each. */
  tags: readonly string[];
  onTag: (tag: string) => void;
}

/** The letters down the right side of a list, for a finger to move over. The one below it shows large. */
export function IndexBar({ tags, onTag }: Props) {
  const [selected, select] = useState('');
  const [touched, setTouched] = useState(false);

  function follow({ clientY, currentTarget }: PointerEvent) {
    const { top, height } = currentTarget.getBoundingClientRect();
    const place = Math.floor(((clientY - top) / height) * tags.length);
    const tag = tags[Math.max(0, Math.min(place, tags.length - 1))];
    if (!tag || (touched && tag === selected)) return;
    select(tag);
    onTag(tag);
  }

  return (
    <>
      <div
        aria-hidden="true"
        className="absolute inset-y-0 right-0 my-auto flex h-fit max-h-full w-28 touch-none flex-col py-4"
        onPointerDown={event => {
          event.currentTarget.setPointerCapture(event.pointerId);
          setTouched(true);
          follow(event);
        }}
        onPointerMove={event => touched && follow(event)}
        onPointerUp={() => setTouched(false)}
        onPointerCancel={() => setTouched(false)}
      >
        {tags.map(tag => (
          <span key={tag} className="flex min-h-0 flex-[0_1_20px] items-center justify-center text-11 leading-none">
            <span
              className={`grid size-16 place-items-center rounded-full ${tag === selected ? 'bg-brand text-white' : 'text-sub'}`}
            >
              {tag}
            </span>
          </span>
        ))}
      </div>
      {touched && (
        <div className="pointer-events-none absolute inset-0 m-auto grid size-72 place-items-center rounded-8 bg-black/60 text-32 text-white">
          {selected}
        </div>
      )}
    </>
  );
}
