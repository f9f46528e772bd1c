import { useState } from 'react';
import { charactersOf } from '../../core/charactersOf';
import { usePage } from '../../core/PageStackView';
import { ToastUtils } from '../../core/ToastUtils';
import { Card } from '../../kit/Card';
import { SettingsFrame } from '../../kit/settings/SettingsFrame';
import { whenWriterChanges } from '../whenWriterChanges';
import { FinishButton } from './FinishButton';

const longest = 50;

const limit = (text: string) => charactersOf(text).slice(0, longest).join('');

/** Takes a signature, which no server keeps so far. */
export default function EditDescPage() {
  const { signal } = usePage();
  const [text, setText] = useState('');
  // Somebody else may log in on the page above, where no effect of this one runs.
  useState(() => whenWriterChanges(() => setText(''), signal));
  const finish = <FinishButton onTap={() => ToastUtils.show('暂不支持保存个性签名')} />;
  return (
    <SettingsFrame title="设置个性签名" clear actions={finish}>
      <Card className="p-12">
        <textarea
          className="block w-full resize-none bg-transparent text-15 leading-22 outline-none"
          rows={2}
          aria-label="个性签名"
          value={text}
          // What is still being composed, such as the letters of a Chinese word, is cut afterwards.
          onChange={({ target, nativeEvent }) =>
            setText((nativeEvent as InputEvent).isComposing ? target.value : limit(target.value))
          }
          onCompositionEnd={({ currentTarget }) => setText(limit(currentTarget.value))}
        />
      </Card>
      <p className="px-12 text-13 text-faint">请输入50个汉字或100个字符以内的内容</p>
    </SettingsFrame>
  );
}
