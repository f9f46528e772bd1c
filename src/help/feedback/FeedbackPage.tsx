import { observer } from 'mobx-react-lite';
import { useController, usePage } from '../../core/PageStackView';
import { Card } from '../../kit/Card';
import { PhotoGrid } from '../../kit/photo/PhotoGrid';
import { RoundedButton } from '../../kit/RoundedButton';
import { TextCell } from '../../kit/settings/SettingCells';
import { SettingsCard } from '../../kit/settings/SettingsCard';
import { SettingsFrame } from '../../kit/settings/SettingsFrame';
import { FeedbackController } from './FeedbackController';
import type { FeedbackTopicEntity } from './FeedbackTopicEntity';

/** Where users write to the service, or report a plan. */
export default observer(function FeedbackPage({ args: topic }: { args: FeedbackTopicEntity | null }) {
  const page = usePage();
  const feedback = useController(() => new FeedbackController(topic, page));
  const submit = (
    <div className="p-8">
      <RoundedButton
        className="h-44 w-full rounded-8 bg-brand text-16 text-white"
        enabled={feedback.isLongEnough}
        onTap={() => void feedback.send()}
      >
        提交
      </RoundedButton>
    </div>
  );
  return (
    <SettingsFrame title="反馈问题" clear footer={submit}>
      <Card>
        <label className="block p-12 text-15">
          问题描述
          <textarea
            className="mt-8 block w-full resize-none bg-transparent text-14 leading-20 outline-none placeholder:text-faint"
            rows={5}
            aria-label="问题描述"
            placeholder="请填写10个字以上的问题描述，以便我们提供更好的服务"
            value={feedback.text}
            onChange={event => feedback.enter('text', event.target.value)}
          />
        </label>
      </Card>
      <Card className="p-12 text-15">
        上传凭证（问题截图）
        <PhotoGrid photos={feedback.photos} className="mt-10" />
      </Card>
      <SettingsCard>
        <TextCell
          title="联系微信"
          hint="请输入正确的微信号，以便与您联系"
          text={feedback.wechat}
          onText={text => feedback.enter('wechat', text)}
        />
      </SettingsCard>
    </SettingsFrame>
  );
});
