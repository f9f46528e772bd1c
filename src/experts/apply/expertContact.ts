import { container } from '../../core/Container';
import { copy } from '../../kit/copy';

/** How experts reach the service. */
export const expertContact = {
  get wechat() {
    return container.find('AppResourceService').expertContact.content ?? '';
  },

  /** Copies the WeChat id. Where the server names no contact, nothing happens. */
  copy(told: string) {
    if (container.find('AppResourceService').expertContact.button) void copy(expertContact.wechat, told);
  },
};
