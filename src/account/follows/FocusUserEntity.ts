import { integer, record, text } from '../../core/record';

/** A user or expert whom the user follows. */
export class FocusUserEntity extends record({
  userId: text,
  expertId: text,
  userLogo: text,
  userName: text,
  isFocus: integer,
}) {
  get id() {
    return this.userId ?? this.expertId;
  }
}
