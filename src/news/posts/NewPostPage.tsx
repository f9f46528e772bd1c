import { observer } from 'mobx-react-lite';
import { useController, usePage } from '../../core/PageStackView';
import { pages } from '../../core/pages';
import { PageFrame } from '../../kit/PageFrame';
import { PhotoGrid } from '../../kit/photo/PhotoGrid';
import { RoundedButton } from '../../kit/RoundedButton';
import { Scroller } from '../../kit/Scroller';
import { NewPostController } from './NewPostController';

/** Lets the user write something for everybody, and add photos. */
export default observer(function NewPostPage() {
  const page = usePage();
  const post = useController(() => new NewPostController(page));
  return (
    <PageFrame
      title="发帖子"
      className="bg-white"
      // The arrow asks like the back key: what has been written would be lost.
      onBack={() => pages.back()}
      actions={
        <RoundedButton
          className="mr-16 h-24 w-56 rounded-4 bg-brand text-13 text-white disabled:opacity-50"
          enabled={!!post.text}
          onTap={() => void post.onSubmit()}
        >
          发布
        </RoundedButton>
      }
    >
      <Scroller>
        <textarea
          className="field-sizing-content mx-16 my-16 block max-h-157 min-h-90 w-[calc(100%-32px)] resize-none text-16 outline-none placeholder:text-faint"
          aria-label="说点什么~"
          placeholder="说点什么~"
          value={post.text}
          onChange={({ target, nativeEvent }) => post.enter(target.value, (nativeEvent as InputEvent).isComposing)}
          onCompositionEnd={({ currentTarget }) => post.enter(currentTarget.value)}
        />
        <PhotoGrid photos={post.photos} className="mt-20 px-16" />
      </Scroller>
    </PageFrame>
  );
});
