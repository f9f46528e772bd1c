const before = [
  '今晚不睡了，等开场！',
  '主场球迷前来报到',
  '希望首发别再轮换了',
  '上次交手太憋屈了，这次一定要赢回来',
  '客队最近状态真不错，别小看他们',
  '坐等首发名单',
  '买好票了，现场见！',
];
const after = [
  '下半场完全换了一支队',
  '裁判的尺度有点看不懂',
  '换人调整太慢了，教练要背锅',
  '最后十分钟看得手心出汗',
  '赢了就好，过程忘掉吧',
];

/** What readers say of a match of each sport, before and after it. */
export const opinions = {
  football: {
    before: [...before, '感觉会是一场平局'],
    after: [
      ...after,
      '这球踢得真提气',
      '输得不冤，中场根本拿不住球',
      '门将今天救了全队，没有他早就崩了。上半场那两次扑救，换别人真不一定扑得出来，全场最佳没有争议',
    ],
  },
  basketball: {
    before: [...before, '感觉会打到加时'],
    after: [
      ...after,
      '这球打得真提气',
      '输得不冤，篮板根本抢不过人家',
      '内线今天撑起了全队，没有他早就崩了。第三节那两个盖帽，换别人真不一定够得着，全场最佳没有争议',
    ],
  },
};

/** What they say of anything. */
export const remarks = [
  '分析得很到位',
  '同意',
  '先收藏了',
  '写得真好，每篇都看',
  '哈哈哈哈',
  '第一次评论，支持一下',
  '图不错',
];

export const replies = ['确实', '不敢苟同', '你说得对', '等下一场再看吧', '哈哈', '兄弟冷静', '+1', '看完录像再来说话'];

/** What stands in the place of a text that review has removed. */
export const removedText = '该评论已被删除';
