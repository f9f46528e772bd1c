/** The sections of each agreement: a heading and its paragraphs. */
type Agreement = { title: string; sections: readonly (readonly [string, ...string[]])[] };

const agreements: Record<string, Agreement> = {
  serviceAgreement: {
    title: '用户协议',
    sections: [
      [
        '欢迎使用 Morvane',
        'Morvane 为您提供足球、篮球比赛的实时比分、资讯与数据服务。使用前请阅读本协议；您点击同意，即表示接受以下内容。',
      ],
      ['账号', '您可以用手机号登录。请妥善保管手机和验证码，不要把账号转借给他人。您可以随时注销账号。'],
      [
        '内容与行为',
        '请文明发言，不发布违法、侵权或骚扰他人的内容。比分与数据来自第三方采集，可能存在延迟，仅供参考。',
      ],
      ['付费服务', '付费内容的价格与使用方式以购买页面的说明为准。预测与观点仅代表作者个人看法，不保证结果。'],
      ['未成年人', '未满十八周岁的用户请在监护人陪同下使用，不得购买付费服务。'],
      ['协议变更', '协议有重要变更时，我们会在应用内提前告知。如不同意变更，您可以停止使用并注销账号。'],
    ],
  },
  privacyPolicy: {
    title: '隐私政策',
    sections: [
      ['我们重视您的隐私', '本政策说明 Morvane 收集哪些信息、为什么收集，以及您如何管理它们。'],
      [
        '我们收集的信息',
        '登录时的手机号；设备型号、系统版本与网络类型；您关注的比赛和球队，以及您的应用设置。',
        '在您同意本政策之前，我们不会读取任何设备标识。',
      ],
      ['信息的用途', '用于登录与账号安全、推送您关注的比赛、在多台设备间同步设置，以及排查故障。'],
      ['相机与相册', '仅在您更换头像或上传图片时，经您授权后使用。您可以随时在系统设置中关闭。'],
      ['保存与保护', '信息保存在境内服务器，传输时加密。注销账号后，我们会删除或匿名化您的个人信息。'],
      ['您的权利', '您可以查看、更正、删除个人信息，也可以撤回同意。撤回后仍可使用简洁模式浏览资讯。'],
    ],
  },
  payPolicy: {
    title: '用户充值协议',
    sections: [
      ['球币', '球币是 Morvane 内的虚拟币，只能用来购买平台内的内容服务。球币不能兑换现金，不能转让，也不能用于购彩。'],
      ['充值', '充值前请核对金额与账号。支付成功后球币会立即到账；如未到账，请保留订单号并联系客服。'],
      ['购买', '购买前页面会显示应付球币和可用的优惠券。每个订单限用一张优惠券。内容为虚拟商品，购买后即时生效。'],
      ['退款', '标有不中退款的方案，在赛果确认后自动退回实付球币。其他订单不支持退款，法律另有规定的除外。'],
      ['未成年人', '未满十八周岁的用户不得充值。监护人发现未成年人充值的，请联系客服处理。'],
    ],
  },
  selfmediaPolicy: {
    title: '自媒体服务用户协议',
    sections: [
      ['入驻', '提交真实身份信息并通过审核后，您可以在 Morvane 发布文章、视频和方案。账号仅限本人使用。'],
      ['内容', '您对发布的内容负责。不得抄袭，不得承诺收益，不得留下联系方式或引导线下交易。'],
      ['收益', '付费内容按约定比例结算。走盘、取消和不中退款的订单不计入收益。'],
      ['违规处理', '违规内容会被下架。多次违规的账号将被停用，未结算的收益按平台规则处理。'],
    ],
  },
  less18Policy: {
    title: '未成年人隐私保护协议',
    sections: [
      ['适用对象', '本协议适用于未满十八周岁的用户及其监护人。未满十四周岁的用户须由监护人同意后使用。'],
      ['我们如何保护', '我们只收集提供服务所必需的信息，不向未成年人推送付费内容，也不公开他们的个人信息。'],
      ['监护人的权利', '监护人可以随时联系客服，查看、更正或删除未成年人的信息，或者停用账号。'],
    ],
  },
  invite: {
    title: '邀请赚球币',
    sections: [
      ['怎么邀请', '请好友登录后，在“编辑资料-邀请人”中填写您的昵称。好友注册后7天内填写有效。'],
      ['能得到什么', '好友首次充值后，您和好友各得10球币。邀请人数不限。'],
      ['活动规则', '同一手机号只能填写一位邀请人。违规注册的账号不计入邀请，已发放的球币会被收回。'],
    ],
  },
  carrier: {
    title: '本机号码认证服务条款',
    sections: [
      ['服务内容', '您点击一键登录时，运营商会核对本机SIM卡的号码，并把核对结果告诉应用，您无需输入验证码。'],
      ['信息的使用', '号码只用于本次登录。未经您同意，不会提供给其他应用。'],
    ],
  },
  share: {
    title: '第三方SDK共享个人信息清单',
    sections: [
      ['说明', '为实现以下功能，应用可能接入第三方服务。它们只在您使用对应功能时处理所需的最少信息。'],
      ['消息推送', '目的：发送比赛提醒。信息：设备型号、系统版本、推送标识。'],
      ['一键登录', '目的：验证本机号码。信息：手机号、运营商、网络类型。'],
      ['社交账号登录与分享', '目的：用已有账号登录、分享内容。信息：您授权的昵称与头像。'],
      ['支付', '目的：完成付款。信息：订单号与金额。我们不保存您的支付密码。'],
      ['统计与性能', '目的：了解功能使用情况、发现卡顿与崩溃。信息：设备型号、页面访问记录。'],
    ],
  },
};

const style = `
  body { margin: 0; background: #f7f9fc; color: #333; font: 15px/1.75 "PingFang SC", "Noto Sans CJK SC", sans-serif; }
  main { max-width: 640px; margin: 0 auto; padding: 20px 16px 40px; }
  h1 { margin: 4px 4px 2px; font-size: 21px; line-height: 1.4; }
  small { margin: 0 4px; color: #999; }
  section { margin-top: 12px; padding: 14px 16px; border-radius: 8px; background: #fff; }
  h2 { margin: 0 0 4px; font-size: 16px; }
  p { margin: 0 0 6px; color: #666; }
  p:last-child { margin: 0; }`;

/** The agreement page at a path such as "/html/privacyPolicy.html", if there is one. */
export function readAgreement(path: string) {
  const [, name] = /^\/html\/(\w+)\.html$/.exec(path) ?? [];
  if (!name || !Object.hasOwn(agreements, name)) return undefined;
  const { title, sections } = agreements[name]!;
  const body = sections.map(
    ([heading, ...paragraphs]) =>
      `<section><h2>${heading}</h2>${paragraphs.map(text => `<p>${text}</p>`).join('')}</section>`,
  );
  return `<!doctype html><html lang="zh-CN"><meta charset="UTF-8"><meta name="viewport" content="width=device-width, initial-scale=1">
<title>${title}</title><style>${style}</style><main><h1>${title}</h1><small>Morvane · 2026年1月1日起生效</small>${body.join('')}</main></html>`;
}
