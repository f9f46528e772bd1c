/*
 * Lists the ways to reach the service, followed by lines of advice. Both are entries of one list
 * in the same shape, told apart by their title.
 */
import { signAddress } from '../pictures/addresses.ts';

/**
 * Advice has no button text, and the numbering is part of the content itself.
 */
const tip = (content: string) => ({ title: 'tip', button: '', content });

/** How users reach the service: one of them is for experts only. */
export const contacts = [
  { title: 'qq', button: 'QQ客服', content: '2854610793', imgUrl: signAddress('qq') },
  { title: 'wx', button: '微信客服', content: 'morvane-kefu', imgUrl: signAddress('wechat') },
  { title: 'mail', button: '邮箱客服', content: 'service@morvane.example', imgUrl: signAddress('mail') },
  { title: 'chat', button: '在线客服', content: '每日09:00-18:00', imgUrl: signAddress('chat') },
  { title: 'expert', button: 'expert_cs', content: 'morvane-zhuanjia' },
  tip('1.您可复制上方微信号或QQ号添加Morvane官方客服，与我们联系，也可通过微信在线客服与我们即时沟通。'),
  tip('2.客服工作时间：工作日8:30至22:00，休息日10:00至18:00。'),
  tip('3.充值未到账时，请附上订单号。'),
];
