import { LocalStore } from '../../entity/LocalStore';
import { UserInfoEntity } from '../../entity/my/UserInfoEntity';
import { Utils } from '../../utils/Utils';
import { ApiClient } from '../http/ApiClient';

/** The user and their account. */
export class UserApi {
  static getUserInfo() {
    return Utils.tryOrNullf(async () => {
      const params = { id: LocalStore.loginAuth?.userId ?? '' };
      const reply = await ApiClient.post('/user/usr-do/userInfo', { params });
      return UserInfoEntity.fromJson(reply.d);
    });
  }
}
