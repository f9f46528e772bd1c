import { action, observable } from 'mobx';
import { drafts } from '../../account/drafts';
import { sendText } from '../../account/sendText';
import { whenWriterChanges } from '../../account/whenWriterChanges';
import { Controller } from '../../core/Container';
import { Failure } from '../../core/Failure';
import { oneAtATime } from '../../core/oneAtATime';
import type { Page } from '../../core/Page';
import { ToastUtils } from '../../core/ToastUtils';
import { UserHomeApi } from '../../experts/home/UserHomeApi';
import { ConfirmDialog } from '../../kit/dialog/ConfirmDialog';
import { PhotoList } from '../../kit/photo/PhotoList';
import { userId } from '../../server/LocalStore';
import { NewsEntity } from '../NewsEntity';
import { PostApi } from './PostApi';

/** In the units in which texts are kept: some signs take two. */
const longest = 3000;

/** What a user writes for everybody, with the photos that go along. */
export class NewPostController extends Controller {
  /** What stands in the field. */
  @observable accessor text = '';
  readonly photos = new PhotoList({ folder: 'images', most: 9, compress: true });
  /** The same without the word that is still being put together. */
  #content = '';
  #writer = userId;

  constructor(private readonly page: Page) {
    super();
  }

  override onInit() {
    this.#writer = whenWriterChanges(() => {
      this.enter('');
      this.photos.set([]);
    }, this.signal);
    // The phone may have ended the app behind the camera.
    this.enter(drafts.read('post'));
    this.page.mayGoBack = () => {
      if (!this.text) return true;
      void this.#askToLeave();
      return false;
    };
  }

  override onClose() {
    drafts.write('post', '', this.#writer());
  }

  /** Takes what the user types. A word is only counted once it has been put together. */
  @action enter(text: string, isComposing = false) {
    this.text = text;
    if (isComposing) return;
    if (text.length <= longest) this.#content = text;
    else {
      ToastUtils.show('录入内容字数已达上限');
      this.text = this.#content;
    }
    drafts.write('post', this.#content, this.#writer());
  }

  readonly onSubmit = oneAtATime(async () => {
    // The last tap may come while the page leaves.
    if (this.signal.aborted) return;
    const content = this.text.trim();
    const pictures = this.photos.addresses.join();
    if (!content && !pictures) return ToastUtils.show('内容不能为空');
    const isPosted = await sendText({
      verb: '发帖',
      signal: this.page.signal,
      what: `${pictures} ${content}`,
      send: () => PostApi.publishPost(pictures, content),
      isThere: () => isPublished(pictures, content),
    });
    if (!isPosted) return;
    this.page.close();
    ToastUtils.show('发帖成功');
  });

  readonly #askToLeave = oneAtATime(async () => {
    const { signal } = this.page;
    if (await ConfirmDialog.alert('关闭页面会清空已输入内容，是否继续退出？', { signal })) this.page.close();
  });
}

/** Whether one of the user's newest posts says the same. */
async function isPublished(pictures: string, content: string) {
  const posts = await UserHomeApi.getUserPublish(userId(), 2, 1, { quiet: true });
  if (posts instanceof Failure) return false;
  return posts.rows.some(
    ({ item }) =>
      item instanceof NewsEntity && (item.imgs ?? '') === pictures && isSummary(item.summary ?? '', content),
  );
}

/** A list may show only how a long text begins. */
function isSummary(summary: string, content: string) {
  const [beginning = '', cut] = summary.split(/(…|\.{3})$/);
  return cut ? content.startsWith(beginning) : content === summary;
}
