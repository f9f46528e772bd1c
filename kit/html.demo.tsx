import { HtmlText } from '../src/kit/HtmlText';
import { HtmlView } from '../src/kit/HtmlView';
import { CustomerServiceSheet } from '../src/resources/CustomerServiceSheet';
import { RulesButton } from '../src/resources/RulesButton';
import type { Samples } from './KitPage';

const html = `<p>1、购买后不支持退款，如有疑问请<a href="/contact/wx">联系客服</a>。</p>
<p>2、详情见<a href="${location.origin}/web.html">活动规则</a>。</p>
<p>3、<b onclick="document.title='harmed'">球币</b>不可提现。</p>
<img src="x" onerror="document.title='harmed'"><script>document.title='harmed'</script><form>密码<input></form>
<a href="javascript:document.title='harmed'">链接</a>`;

const photo = `data:image/svg+xml,${encodeURIComponent('<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 3 1"><path fill="#69c" d="M0 0h3v1H0z"/><path fill="#fc6" d="M0 1 1 .3l1 .7Z"/></svg>')}`;

const article = `<div class="content"><p><img src="${photo}" alt="封面"></p>
<p>北京时间3月5日晚，鹤泉灯塔主场迎战霜林。主队近期状态出色，近5个主场取得4胜1平，仅失2球。<img src="${photo}" alt="现场"></p><p>&nbsp;</p>
<p>更多内容见<a href='{"path":"/contact/wx"}'>联系客服</a>或<a href="${location.origin}/web.html">活动规则</a>：</p>
<ol><li>首发名单</li><li>伤停情况</li></ol>
<table><tr><th>球队</th><th>排名</th><th>近况</th></tr><tr><td>鹤泉灯塔</td><td>2</td><td>胜胜平胜胜</td></tr></table>
<p>以上为个人观点，请理性参考。</p></div>`;

export default {
  HtmlText: () => (
    <HtmlText html={article} gap={12} photos className="mx-16 bg-ground text-15 leading-[1.6] tracking-[-0.5px]" />
  ),

  HtmlView: () => <HtmlView html={html} className="mx-16 text-14 text-sub leading-[1.6]" />,
  CustomerServiceSheet: () => (
    <div className="px-16">
      <CustomerServiceSheet tipKey="viewpoint_tip" className="text-12 text-faint leading-[1.2]" />
    </div>
  ),
  RulesButton: () => (
    <div className="relative h-60 bg-ground">
      <RulesButton label="活动规则" tipKey="expert_top_zq_rules" className="absolute right-0 bottom-16" />
    </div>
  ),
} satisfies Samples;
