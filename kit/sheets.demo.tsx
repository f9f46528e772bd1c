import { useState } from 'react';
import { pages } from '../src/core/pages';
import { ToastUtils } from '../src/core/ToastUtils';
import { ChoiceButton } from '../src/kit/ChoiceButton';
import { seasonLabel } from '../src/kit/seasonLabel';
import { DraggableSheet } from '../src/kit/sheet/DraggableSheet';
import { OptionSheet } from '../src/kit/sheet/OptionSheet';
import { TitledBottomSheet } from '../src/kit/sheet/TitledBottomSheet';
import { WheelPicker } from '../src/kit/sheet/WheelPicker';
import { KitButton } from './KitButton';
import type { Samples } from './KitPage';

const seasons = Array.from({ length: 20 }, (_, i) => `${2026 - i}赛季`);
const answer = async (question: Promise<unknown>) => ToastUtils.show(`答案：${await question}`);

const spans = ['2025-2026', '2024-2025', '2023-2024', '2022'].map(seasonLabel);

function Season() {
  const [index, setIndex] = useState(0);
  return (
    <div className="flex px-16">
      <ChoiceButton title="选择赛季" items={spans} index={index} onIndex={setIndex} />
    </div>
  );
}

export default {
  OptionSheet: () => (
    <div className="flex flex-wrap gap-10 px-16">
      <KitButton text="options" onTap={() => answer(OptionSheet.show(['拍照', '从手机相册选择']))} />
      <KitButton
        text="title, trailing"
        onTap={() =>
          answer(
            OptionSheet.show(['高清', '二〇二六赛季全国青少年足球超级联赛现场解说信号源'], {
              title: '请选择直播来源',
              trailing: [null, <span key="vip">VIP</span>],
            }),
          )
        }
      />
    </div>
  ),

  WheelPicker: () => (
    <div className="flex flex-wrap gap-10 px-16">
      <KitButton text="season" onTap={() => answer(WheelPicker.show(seasons, 2, '选择赛季'))} />
      <KitButton text="two texts" onTap={() => answer(WheelPicker.show(['我关注的比赛', '全部比赛'], 0, '提醒范围'))} />
    </div>
  ),

  ChoiceButton: Season,

  TitledBottomSheet: () => (
    <div className="px-16">
      <KitButton
        text="rules"
        onTap={() =>
          answer(
            pages.popup('sheet', () => (
              <TitledBottomSheet title="选择支付方式" closeResult={true}>
                <p className="pb-40">余额支付</p>
              </TitledBottomSheet>
            )),
          )
        }
      />
    </div>
  ),

  DraggableSheet: () => (
    <div className="px-16">
      <KitButton
        text="drag"
        onTap={() =>
          answer(
            pages.popup('sheet', () => (
              <DraggableSheet title="球员" enableDrag className="h-500">
                <h2 className="p-16">球员</h2>
                <div className="overflow-y-auto overscroll-contain px-16">
                  {seasons.map(season => (
                    <p key={season} className="leading-44">
                      {season}
                    </p>
                  ))}
                </div>
              </DraggableSheet>
            )),
          )
        }
      />
    </div>
  ),
} satisfies Samples;
