import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { HtmlText } from '../../../kit/HtmlText';
import { partLines } from '../../../kit/partLines';
import { Scroller } from '../../../kit/Scroller';
import { LoadingWidget } from '../../../kit/state/LoadingWidget';
import { useTeam } from '../TeamController';
import { HonourRow } from './HonourRow';

/** What is known of the team: its data, its honours and what is told of it. */
export const TeamInfoTab = observer(() => {
  const { profile } = useTeam();
  return (
    <Scroller className="flex h-full flex-col bg-ground pb-50">
      <LoadingWidget load={profile} data={profile.value?.isEmpty}>
        {({ facts, honours, introduce }) => (
          <>
            {facts.length > 0 && (
              <InfoCard title="基本资料">
                <dl className="mt-8 grid grid-cols-[auto_1fr] gap-x-12 gap-y-8 pb-8">
                  {facts.map(([label, value]) => (
                    <div key={label} className="contents">
                      <dt className="text-sub">{label}</dt>
                      <dd className="line-clamp-2 min-w-0 wrap-anywhere">{value}</dd>
                    </div>
                  ))}
                </dl>
              </InfoCard>
            )}
            {honours && (
              <InfoCard title="球队荣誉">
                {honours.map((honour, i) => (
                  // biome-ignore lint/suspicious/noArrayIndexKey: an honour is its place
                  <HonourRow key={i} honour={honour} />
                ))}
              </InfoCard>
            )}
            {introduce && (
              <InfoCard title="球队简介">
                <HtmlText
                  html={partLines(introduce, 20)}
                  links={false}
                  className="mt-8 pb-8 text-[#444] leading-[1.3] tracking-[-0.5px]"
                />
              </InfoCard>
            )}
          </>
        )}
      </LoadingWidget>
    </Scroller>
  );
});

function InfoCard({ title, children }: { title: string; children: ReactNode }) {
  const { cardClass } = useTeam().sport;
  return (
    <section className={`shrink-0 rounded-8 bg-white px-12 pt-16 pb-8 ${cardClass}`}>
      <h2 className="font-medium text-16">{title}</h2>
      {children}
    </section>
  );
}
