import type { ComponentType } from 'react';

/** What a `name.demo.tsx` exports as its default: samples by the name of what they show, in the order of the page. */
export type Samples = Readonly<Record<string, ComponentType>>;

const demos = import.meta.glob<Samples>('./*.demo.tsx', { eager: true, import: 'default' });

/** The address `/?name` shows the samples of one file, or one of them. */
const wanted = decodeURIComponent(location.search.slice(1));

const shown = Object.entries(demos).flatMap(([file, samples]) =>
  Object.entries(samples).filter(([name]) => file.includes(wanted) || name === wanted),
);

/** Every shared view in its states, each under its name. */
export default function KitPage() {
  return (
    <main className="h-full overflow-y-auto">
      {shown.map(([name, Sample]) => (
        <section key={name} id={name} aria-label={name} className="border-line border-b pb-16">
          <h2 className="px-16 py-12 text-12 text-faint">{name}</h2>
          <Sample />
        </section>
      ))}
    </main>
  );
}
