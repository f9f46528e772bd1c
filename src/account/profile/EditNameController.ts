/*
 * Holds the nickname being typed and sends it when the user finishes. A tap passes the limit and
 * the login, then waits for the change; the page closes only if that succeeds, and otherwise stays
 * open with the text.
 */
import { action, computed, observable } from 'mobx';
import { Controller } from '../../core/Container';
import { explain, type Failure } from '../../core/Failure';
import { oneAtATime } from '../../core/oneAtATime';
import type { Page } from '../../core/Page';
import { pages } from '../../core/pages';
import { ToastUtils } from '../../core/ToastUtils';
import { waitFor } from '../../core/waitFor';
import { ConfirmDialog } from '../../kit/dialog/ConfirmDialog';
import { User } from '../User';
import { UserApi } from '../UserApi';
import { whenWriterChanges } from '../whenWriterChanges';
import { nameLength } from './nameLength';

const longest = 10;

/** Gives the user a new nickname. */
export class EditNameController extends Controller {
  @observable accessor name = '';

  constructor(private readonly page: Page) {
    super();
  }

  override onInit() {
    // Empties the field when the writer changes, so that a name typed by one user isn't sent for
    // another.
    whenWriterChanges(() => this.enter(''), this.signal);
  }

  @computed get overLimit() {
    return nameLength(this.name) > longest;
  }

  @action enter(name: string) {
    this.name = name;
  }

  readonly tapComplete = oneAtATime(async () => {
    // Does nothing for a name that is too long, as the page already shows a warning.
    if (!this.overLimit) await User.needLogin(() => this.#rename());
  });

  async #rename() {
    // Taken once, so the name sent and the name looked for afterwards are the same even if the
    // user types on. The comparison trims it: " 老球迷 " counts as done when the profile says "老球迷".
    const { name } = this;
    const rename = () =>
      User.change(
        () => UserApi.nameUpdate(name),
        user => user.name === name.trim(),
      );
    if ((await waitFor(this.signal, explainRefusal, rename)) !== true) return;
    this.page.close();
    ToastUtils.show('修改成功');
  }
}

/** A refusal without a word means that the last change is too recent. */
function explainRefusal(failure: Failure) {
  // Has to come first: without an answer the change may have been made, and offering a membership
  // would be wrong.
  if (failure.code === null) return explain('修改')(failure);
  if (User.userInfo?.isVip === 1) return '会员仅支持3天内修改1次哦';
  // Not awaited, so the waiting ends while the dialog is open. The null returned below leaves the
  // dialog as the only message.
  void offerMembership();
  return null;
}

async function offerMembership() {
  const title = '90天内支持修改一次昵称。如需继续修改，请开通会员';
  if (await ConfirmDialog.alert(title, { confirmText: '开通会员', cancelText: '知道了' })) void pages.push('/home/vip');
}
