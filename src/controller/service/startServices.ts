import { demands } from '../../server/http/ResponseInterceptor';
import { followDevice } from './followDevice';
import { initService } from './initService';
import { User } from './User';

/** Starts what everything needs but the first screen, which comes sooner without it. */
export function startServices() {
  initService();
  followDevice();
  demands.logOut = () => User.doLogRefresh(false);
  demands.logIn = () => void User.doLogin();
}
