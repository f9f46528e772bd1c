import { action, observable } from 'mobx';
import { drafts } from '../../account/drafts';
import { sendText } from '../../account/sendText';
import { User } from '../../account/User';
import { whenWriterChanges } from '../../account/whenWriterChanges';
import { Controller } from '../../core/Container';
import { Failure } from '../../core/Failure';
import { oneAtATime } from '../../core/oneAtATime';
import type { Page } from '../../core/Page';
import { ToastUtils } from '../../core/ToastUtils';
import { PhotoList } from '../../kit/photo/PhotoList';
import { userId } from '../../server/LocalStore';
import { type Feedback, HelpApi } from '../HelpApi';
import type { FeedbackTopicEntity } from './FeedbackTopicEntity';

/** A text must be longer than this. */
const shortest = 10;

/** What the user writes to the service. */
export class FeedbackController extends Controller {
  @observable accessor text = '';
  @observable accessor wechat = '';
  readonly photos = new PhotoList({ folder: 'feedback', most: 6 });
  #writer = userId;

  constructor(
    private readonly topic: FeedbackTopicEntity | null,
    private readonly page: Page,
  ) {
    super();
  }

  override onInit() {
    this.#writer = whenWriterChanges(() => this.#forget(), this.signal);
    // The phone may have ended the app behind the camera.
    this.enter('text', drafts.read(this.#about));
  }

  override onClose() {
    drafts.write(this.#about, '', this.#writer());
  }

  get #about() {
    const { id, reportInfo } = this.topic ?? {};
    return `feedback ${id ?? ''} ${reportInfo ?? ''}`;
  }

  get isLongEnough() {
    return this.text.length > shortest;
  }

  @action enter(field: 'text' | 'wechat', value: string) {
    this[field] = value;
    if (field === 'text') drafts.write(this.#about, value, this.#writer());
  }

  @action #forget() {
    this.text = '';
    this.wechat = '';
    this.photos.set([]);
  }

  /** A report says first what it is about. */
  get #message() {
    const { name, reportInfo } = this.topic ?? {};
    return reportInfo == null ? this.text : `${reportInfo}\n举报原因：${name ?? ''}\n${this.text}`;
  }

  readonly send = oneAtATime(async () => {
    const feedback: Feedback = {
      images: this.photos.addresses.join(),
      suggest: this.#message,
      type: this.topic?.id ?? null,
      wechat: this.wechat,
    };
    const isSent = await sendText({
      verb: '反馈',
      signal: this.page.signal,
      what: JSON.stringify(feedback),
      failed: '反馈失败,请再次尝试',
      send: () => HelpApi.sendFeedback(feedback),
      isThere: () => isKnown(feedback),
    });
    if (!isSent) return;
    ToastUtils.show('反馈成功');
    this.page.close();
  });
}

/** Whether the user has sent the same before. Guests have no records. */
async function isKnown({ suggest, images }: Feedback) {
  const records = User.isLogin && (await HelpApi.getFeedbackHistory({ quiet: true }));
  if (!records || records instanceof Failure) return false;
  return records.some(record => record.suggest === suggest && (record.images ?? '') === images);
}
