import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { Loaded } from '../core/Loaded';
import { pages } from '../core/pages';
import type { RouteName } from '../core/Route';
import { Card } from '../kit/Card';
import { RoundedButton } from '../kit/RoundedButton';
import { SettingsCard } from '../kit/settings/SettingsCard';
import { LoadingWidget } from '../kit/state/LoadingWidget';
import { followResource } from '../resources/followResource';
import { IconEntryRow } from '../resources/IconEntryRow';
import { FadingBannerScaffold } from '../resources/scaffold/FadingBannerScaffold';
import { useResources } from '../resources/useResources';
import { fetchHelp } from './fetchHelp';
import { LinkRow } from './LinkRow';
import { LoadingHelp, LoadingHelpHead } from './LoadingHelp';

/** Answers to what users ask, and the ways to ask more. */
export default observer(function HelpPage() {
  const [help] = useState(() => new Loaded(fetchHelp));
  const [index, setIndex] = useState(0);
  const banners = useResources('app_lbt', 'help');
  const entries = useResources('app_help', 'menu_item');
  const sections = help.value ?? [];
  const questions = sections[index]?.questions ?? [];

  const head =
    help.phase === 'loading' ? (
      <LoadingHelpHead />
    ) : (
      <>
        {entries.length > 0 && (
          <Card className="mx-8 flex h-95 flex-col justify-center">
            <IconEntryRow items={entries} />
          </Card>
        )}
        <div className="hide-bar flex h-54 items-center gap-12 overflow-x-auto rounded-t-10 bg-ground px-8">
          {sections.map(({ type }, i) => (
            <RoundedButton
              // biome-ignore lint/suspicious/noArrayIndexKey: not all have an id
              key={i}
              className={`h-34 w-103 shrink-0 border text-13 ${i === index ? 'border-brand/40 bg-brand/10' : 'border-[#ccc] bg-white text-ink'}`}
              pressed={i === index}
              onTap={() => setIndex(i)}
            >
              <span className="truncate px-8">{type.name}</span>
            </RoundedButton>
          ))}
        </div>
      </>
    );
  return (
    <div className="flex h-full flex-col">
      <div className="min-h-0 flex-1">
        <FadingBannerScaffold
          title="帮助与反馈"
          actions={<HistoryButton />}
          banners={banners}
          aspectRatio={375 / 198}
          bannerHeight="calc(var(--page-width) * 164 / 375)"
          onBanner={index => void followResource(banners[index]!)}
          head={head}
        >
          <LoadingWidget
            load={help}
            data={sections.flatMap(({ questions }) => questions).length}
            loadingView={<LoadingHelp />}
          >
            {() => (
              <div className="px-8 pb-16">
                <SettingsCard>
                  {questions.map((question, i) => (
                    <LinkRow
                      // biome-ignore lint/suspicious/noArrayIndexKey: not all have an id
                      key={i}
                      text={question.title}
                      onTap={() => void pages.push('/my/helpDetail', { args: question })}
                    />
                  ))}
                </SettingsCard>
              </div>
            )}
          </LoadingWidget>
        </FadingBannerScaffold>
      </div>
      <footer className="flex shrink-0 gap-12 bg-ground px-16 pt-8 pb-[calc(8px+env(safe-area-inset-bottom))]">
        <Way name="联系客服" route="/my/contact" className="bg-white" />
        <Way name="我要反馈" route="/my/feedbackChoice" className="bg-brand text-white" />
      </footer>
    </div>
  );
});

const HistoryButton = () => (
  <button type="button" className="h-44 px-16 text-15" onClick={() => void pages.push('/my/feedback/history')}>
    反馈记录
  </button>
);

const Way = ({ name, route, className }: { name: string; route: RouteName; className: string }) => (
  <RoundedButton
    className={`h-44 flex-1 rounded-8 border border-brand text-16 ${className}`}
    onTap={() => void pages.push(route)}
  >
    {name}
  </RoundedButton>
);
