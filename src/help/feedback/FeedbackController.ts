import { action, observable } from 'mobx';
import { Controller } from '../../core/Container';
import { Failure } from '../../core/Failure';
import { oneAtATime } from '../../core/oneAtATime';
import type { Page } from '../../core/Page';
import { ToastUtils } from '../../core/ToastUtils';
import { waitFor } from '../../core/waitFor';
import { PhotoList } from '../../kit/photo/PhotoList';
import { HelpApi } from '../HelpApi';
import type { FeedbackTopicEntity } from './FeedbackTopicEntity';

/** A text must be longer than this. */
const shortest = 10;

/** What the user writes to the service. */
export class FeedbackController extends Controller {
  @observable accessor text = '';
  @observable accessor wechat = '';
  readonly photos = new PhotoList({ folder: 'feedback', most: 6 });

  constructor(
    private readonly topic: FeedbackTopicEntity | null,
    private readonly page: Page,
  ) {
    super();
  }

  get isLongEnough() {
    return this.text.length > shortest;
  }

  @action enter(field: 'text' | 'wechat', value: string) {
    this[field] = value;
  }

  /** A report says first what it is about. */
  get #message() {
    const { name, reportInfo } = this.topic ?? {};
    return reportInfo == null ? this.text : `${reportInfo}\n举报原因：${name ?? ''}\n${this.text}`;
  }

  readonly send = oneAtATime(async () => {
    const feedback = {
      images: this.photos.addresses.join(),
      suggest: this.#message,
      type: this.topic?.id ?? null,
      wechat: this.wechat,
    };
    const send = () => HelpApi.sendFeedback(feedback);
    if ((await waitFor(this.signal, '反馈失败,请再次尝试', send)) instanceof Failure) return;
    ToastUtils.show('反馈成功');
    this.page.close();
  });
}
