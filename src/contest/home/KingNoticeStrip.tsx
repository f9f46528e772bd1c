import { User } from '../../account/User';
import { imagePath } from '../../kit/imagePath';
import { doJump } from '../../kit/jump';
import { TurningLines } from '../../resources/banner/TurningLines';
import type { KingNoticeEntity } from './KingNoticeEntity';

/** The notices of the contest, which take turns over its banner. */
export const KingNoticeStrip = ({ notices }: { notices: readonly KingNoticeEntity[] }) => (
  <div
    className="absolute inset-x-16 bottom-16 bg-size-[100%_100%] px-16"
    style={{ backgroundImage: `url("${imagePath('king_scroll.png')}")` }}
  >
    <TurningLines lines={notices} line={notice => <Notice notice={notice} />} className="h-25" />
  </div>
);

const Notice = ({ notice: { msg, path } }: { notice: KingNoticeEntity }) => (
  <button
    type="button"
    disabled={!path}
    className="block h-25 w-full truncate text-center text-12 text-white"
    onClick={() => void User.needLogin(async () => doJump(path!))}
  >
    {msg}
  </button>
);
