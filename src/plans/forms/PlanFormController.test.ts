/*
 * Takes one tab through a choice, two quiet renewals and a reload, with the requests answered in
 * process.
 */
import { expect, test, vi } from 'vitest';
import { answerInProcess } from '../../../backend/inProcess';
import { WheelPicker } from '../../kit/sheet/WheelPicker';
import { PlanFormController } from './PlanFormController';

test('a chosen stage stays while the list is brought up to date, until nothing is left in it or the user reloads', async () => {
  // Read anew by each request, so a new list shows from the next load on.
  let stages = [1, 3];
  answerInProcess().answers['/plan/app-plan-list/index'] = () => stages.map(stage => ({ expertId: `${stage}`, stage }));
  const tab = new PlanFormController().current;
  const shown = () => [tab.stageLabel, ...tab.shown.map(({ stage }) => stage)];
  await tab.forms.look();
  // Index 2 of the choices 0, 1 and 3 means stage 3.
  const picker = vi.spyOn(WheelPicker, 'show').mockResolvedValue(2);
  await tab.pickStage();
  expect(picker).toHaveBeenCalledWith(['全部阶段', '阶段一', '阶段三'], 0, '选择阶段');

  await tab.forms.renew();
  expect(shown()).toEqual(['阶段三', 3]);
  stages = [1, 2];
  await tab.forms.renew();
  expect(shown()).toEqual(['全部阶段', 1, 2]);
  // Stage 3 is back, so the full list proves that the reload has cleared the choice.
  stages = [1, 3];
  await tab.forms.reload();
  expect(shown()).toEqual(['全部阶段', 1, 3]);
});
