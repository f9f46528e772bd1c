import { packages } from '../payments/packages.ts';
import { jump } from '../resources/entries.ts';
import { contestRules, marketRules } from '../resources/tips.ts';

interface Question {
  title: string;
  /** HTML. */
  content: string;
}

interface Category {
  id: number;
  name: string;
  questions: readonly Question[];
}

const paragraphs = (...texts: string[]) => texts.map(text => `<p>${text}</p>`).join('\n');

/** A link that the app follows. */
const link = (text: string, path: string, args?: number) => `<a href='${jump(path, args)}'>${text}</a>`;

const priceList = `<table><tr><th>套餐</th><th>价格</th><th>优惠</th></tr>
${packages.map(({ gold, payAmt, content }) => `<tr><td>${gold}球币</td><td>${payAmt}元</td><td>${content || '无'}</td></tr>`).join('')}</table>`;

/** The questions of the help, by their categories. Their HTML is as untidy as the editors leave it. */
export const categories: readonly Category[] = [
  {
    id: 1,
    name: '账号问题',
    questions: [
      {
        title: '收不到短信验证码怎么办？',
        content: paragraphs(
          '请先确认手机信号正常，并检查短信是否被拦截。',
          '60秒后可以重新获取。仍然收不到，请联系客服。',
        ),
      },
      {
        title: '怎样更换头像和昵称？',
        content: `<div class="content">${paragraphs(`在${link('编辑资料', '/my/editInfo')}中点击头像或昵称即可修改。`)}</div>
<p>头像每30天可修改一次，昵称每90天可修改一次。<img src=" /pictures/profile.svg"/></p><p>&nbsp;</p>${paragraphs('会员每3天可修改一次昵称。')}`,
      },
      { title: '账号注销后还能找回吗？', content: paragraphs('不能。注销后，球币、优惠券和订单都会清空。') },
    ],
  },
  {
    id: 2,
    name: '充值问题',
    questions: [
      {
        title: '充值有哪些套餐？',
        content: `${paragraphs('目前提供以下套餐，也可以自定义金额：')}${priceList}${paragraphs(`去${link('充值', '/my/recharge')}`)}`,
      },
      {
        title: '支付成功了，球币却迟迟没有到账，应该怎么处理，需要提供哪些信息？',
        content: paragraphs('请等待5分钟后刷新“我的”页面。', '仍未到账，请把订单号和支付截图发给客服。'),
      },
      { title: '球币可以提现吗？', content: paragraphs('不可以。球币只能用来购买平台内的内容服务。') },
    ],
  },
  {
    id: 3,
    name: '专家方案',
    questions: [
      {
        title: '什么是“不中退款”？',
        content: paragraphs('标有“不中退款”的方案，赛果确认后如未命中，实付球币会自动退回。'),
      },
      {
        title: '怎样成为专家？',
        content: paragraphs(
          `在“我的”页面点击${link('专家入驻', '/my/requestType')}，提交资料后5个工作日内会收到答复。`,
        ),
      },
    ],
  },
  {
    id: 4,
    name: '比分数据',
    questions: Array.from({ length: 14 }, (_, i) => ({
      title: `第${i + 1}项数据是怎么来的？`,
      content: paragraphs('数据由采集员在现场和电视转播中记录，可能有几秒延迟。'),
    })),
  },
  {
    id: 5,
    name: '活动规则',
    questions: [
      {
        title: '预测King怎么玩？',
        content: paragraphs(...contestRules.split('\n'), `去${link('预测King', '/king')}`),
      },
      {
        title: '积分有什么用？',
        content: paragraphs(...marketRules.split('\n'), `去${link('积分兑换', '/home/task/market')}`),
      },
    ],
  },
];
