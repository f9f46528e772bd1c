import { observer } from 'mobx-react-lite';
import { User } from '../../account/User';
import { useController, usePage } from '../../core/PageStackView';
import { pages } from '../../core/pages';
import { AssetImage } from '../../kit/AssetImage';
import { RefreshList } from '../../kit/list/RefreshList';
import { useLoad } from '../../kit/list/useLoad';
import { useVisits } from '../../kit/list/useVisits';
import { LoadingWidget } from '../../kit/state/LoadingWidget';
import { BoxedDateTabBar } from '../../kit/tabs/BoxedDateTabBar';
import { useTabs } from '../../kit/tabs/useTabs';
import { AccessBar } from '../../payments/page/AccessBar';
import { FadingAppBarScaffold } from '../../resources/scaffold/FadingAppBarScaffold';
import { AiTypeUtils } from '../AiTypeUtils';
import { AiDayView } from './AiDayView';
import { AiModelController } from './AiModelController';
import { AiModelHeader } from './AiModelHeader';

/** The box of the days. It has its place before they are known, so that nothing moves when they come. */
const stripBox = 'mx-8 mb-8 bg-linear-to-b from-[#092546] to-[#071226]';

/** What a model says about the matches of some days. The name of the page tells which model it is. */
export default observer(function AiModelPage() {
  const { name } = usePage();
  const code = AiTypeUtils.getType(name) ?? '';
  const model = useController(() => new AiModelController(code));
  const { days, strip } = model;
  const tabs = useTabs(strip.index, strip.show);
  useLoad(...model.loads);
  useVisits(...model.loads);

  return (
    <div className="relative h-full">
      <FadingAppBarScaffold
        // The day that a model opens on is there at once, not slid to.
        key={String(days.length > 0)}
        bannerKey={AiTypeUtils.getLabel(code)}
        title={AiTypeUtils.getTitle(code)}
        titleFade
        backFade={false}
        aboveFade
        needScroll
        bannerHeight="auto"
        action={
          <button
            type="button"
            className="h-44 px-16 text-14 text-shadow-[0_0.5px_0.5px_black]"
            onClick={() => void pages.push('/ai/example', { args: code })}
          >
            示例
          </button>
        }
        aboveWidget={<AiModelHeader model={model} />}
        bodyTopWidget={
          days.length > 0 ? (
            <BoxedDateTabBar
              dates={days.map(({ date }) => date)}
              {...tabs}
              boxClass={stripBox}
              selectedFill="bg-linear-to-b from-[#f6fdff] to-[#b1ecff]"
              selectedColor="text-[#030c1a]"
              marker={<AssetImage name="ai_all_hit.png" height={31} alt="全中" className="absolute top-0 right-0" />}
              markedIndexes={model.allHitIndexes}
            />
          ) : (
            model.waitsFor.phase === 'loading' && <div className={`h-66 rounded-[7px] ${stripBox}`} />
          )
        }
        {...tabs}
      >
        {days.length ? days.map(day => <AiDayView key={day.date.getTime()} day={day} />) : <NoDays model={model} />}
      </FadingAppBarScaffold>
      <AccessBar
        price={model.price.value?.price}
        couponPrice={model.price.value?.couponPrice}
        endTime={model.access.value?.endTime}
        buttonText={model.payText}
        onTap={() => void User.needLogin(() => pages.push('/pick/ai/pay', { args: code }))}
      />
    </div>
  );
});

const NoDays = observer(({ model: { strip, waitsFor } }: { model: AiModelController }) => (
  <RefreshList onRefresh={strip.opening.reload}>
    <LoadingWidget load={waitsFor} />
  </RefreshList>
));
