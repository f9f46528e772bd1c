import { listOf, record } from '../core/record';
import { settings } from '../platform/settings';
import { json, stored } from '../platform/stored';
import { ResourceEntity } from '../resources/ResourceEntity';
import { resourceList, resourcesIn } from '../resources/resourceList';

class ContactList extends record({ list: listOf(ResourceEntity) }) {}

/** What the server has said last. */
const kept = stored({ appContact: json(ContactList) });

const defaults = [
  { title: 'qq', button: 'QQ客服', content: settings.service.qq },
  { title: 'wx', button: '微信客服', content: settings.service.wechat },
  { title: 'mail', button: '邮箱客服', content: '' },
  {
    title: 'tip',
    content: '1.您可复制上方微信号或QQ号添加Morvane官方客服，与我们联系，也可通过微信在线客服与我们即时沟通。',
  },
  { title: 'tip', content: '2.客服工作时间：工作日8:30至22:00，休息日10:00至18:00。' },
].map(contact => new ResourceEntity(contact));

const isTip = ({ title }: ResourceEntity) => title === 'tip';

/** One of them is for experts only. */
const fromServer = () => resourcesIn('app_res_contact').filter(({ button }) => button !== 'expert_cs');

/** How users reach the service, and tips for that: as the server says, or has said last. */
export const contacts = {
  load: resourceList('app_res_contact'),

  get all() {
    const now = fromServer();
    return now.length ? now : kept.appContact?.list?.length ? kept.appContact.list : defaults;
  },
  get rows() {
    return contacts.all.filter(entry => !isTip(entry));
  },
  get tips() {
    return contacts.all.filter(isTip);
  },

  /** Keeps what the server says for a visit without a network. */
  keep() {
    const list = fromServer();
    if (list.length) kept.appContact = new ContactList({ list });
  },
};
