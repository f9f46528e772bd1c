import { action, observable, observableRef, reaction } from 'mobx';
import { User } from '../../account/User';
import { Controller } from '../../core/Container';
import { explain, Failure, nothingIfRefused } from '../../core/Failure';
import type { How } from '../../core/Load';
import { Loaded } from '../../core/Loaded';
import { oneAtATime } from '../../core/oneAtATime';
import type { Page } from '../../core/Page';
import { pages } from '../../core/pages';
import { ToastUtils } from '../../core/ToastUtils';
import { waitFor } from '../../core/waitFor';
import { addPhotos, photoSources } from '../../kit/photo/addPhotos';
import { PhotoList } from '../../kit/photo/PhotoList';
import { OptionSheet } from '../../kit/sheet/OptionSheet';
import { userId } from '../../server/LocalStore';
import { rememberUser } from '../../server/rememberUser';
import { ApplyApi } from './ApplyApi';
import { ExpertApplyEntity } from './ExpertApplyEntity';
import { missingIn } from './missingIn';

type Photo = 'logo' | 'idCard1' | 'idCard2';

const folder = 'expert';

/** An application to become an expert as the user writes it. */
export class ExpertApplyController extends Controller {
  /** What the form begins with. It belongs to the user, and nothing that they do elsewhere brings it anew. */
  readonly filed = new Loaded(how => this.#fetch(how), { personal: true, steady: true });

  @observableRef accessor draft = new ExpertApplyEntity();
  @observable accessor agrees = false;
  readonly proofs = new PhotoList({ folder, most: 6 });

  #writer: string | null = null;
  /** Whether the reply to the last try got lost. */
  #isUnsure = false;
  readonly #isSameUser = rememberUser();

  /** Opened with an application that is filed, or with anything else but nothing, the form asks the server for the newest one. */
  constructor(
    private readonly args: unknown,
    private readonly page: Page,
  ) {
    super();
  }

  override onInit() {
    reaction(
      () => this.filed.value && userId(),
      // Whoever has had to log in again goes on with what they have written.
      writer => writer && writer !== this.#writer && this.#begin(writer, this.filed.value!),
      { signal: this.signal },
    );
  }

  async #fetch(how: How) {
    if (this.args == null) return new ExpertApplyEntity();
    const known = this.args instanceof ExpertApplyEntity && this.#isSameUser() ? this.args : null;
    const answer = await nothingIfRefused(ApplyApi.expertApplyInfo(how));
    // What is under review must not be filed anew from an empty form.
    if (!answer || answer instanceof Failure) return known ?? answer ?? new ExpertApplyEntity();
    return answer;
  }

  @action #begin(writer: string, record: ExpertApplyEntity) {
    this.#writer = writer;
    this.draft = record;
    this.agrees = false;
    this.proofs.set(record.proofs);
  }

  @action enter(values: Partial<ExpertApplyEntity>) {
    this.draft = new ExpertApplyEntity({ ...this.draft, ...values });
  }

  @action toggleAgreement = () => {
    this.agrees = !this.agrees;
  };

  /** Lets the user choose one of the photos that stand alone. */
  readonly addPhoto = oneAtATime(async (photo: Photo) => {
    const source = await OptionSheet.show(photoSources);
    const [address] = await addPhotos(source, { folder, crop: photo === 'logo' }, this.signal);
    if (address) this.enter({ [photo]: address });
  });

  readonly apply = oneAtATime(async () => {
    const missing = missingIn(this.draft, this.proofs.addresses, this.agrees);
    if (missing) return ToastUtils.show(missing);
    await User.needLogin(() => this.#send());
  });

  async #send() {
    const application = new ExpertApplyEntity({
      ...this.draft,
      userId: userId(),
      otherPhoto: this.proofs.addresses.join(),
    });
    const answer = await waitFor(this.signal, explain('提交'), () => this.#file(application));
    if (answer instanceof Failure) return;
    void pages.push('/expert/apply/success', { args: answer });
    this.page.close(undefined, 'replaced');
  }

  /** Files an application, unless the last try has arrived without a reply: filed twice, its review would begin anew. */
  async #file(application: ExpertApplyEntity) {
    const isSameUser = rememberUser();
    const filed = this.#isUnsure && (await findFiled(application));
    if (filed) return filed;
    // These are not the papers of whoever has logged in meanwhile.
    if (!isSameUser()) return new Failure();
    const answer = await ApplyApi.expertApply(application);
    this.#isUnsure = answer instanceof Failure && answer.code === null;
    return (this.#isUnsure && (await findFiled(application))) || answer;
  }
}

/** What the server has, if it says the same as an application; a failure when that doesn't come to light. */
async function findFiled(application: ExpertApplyEntity) {
  const newest = await nothingIfRefused(ApplyApi.expertApplyInfo({ quiet: true }));
  return !newest || newest instanceof Failure || writtenIn(newest) === writtenIn(application) ? newest : null;
}

/** What the user has written, without what the server adds. */
const writtenIn = (application: ExpertApplyEntity) =>
  JSON.stringify({ ...application.toJson(), userId: null, createTime: null, status: null });
