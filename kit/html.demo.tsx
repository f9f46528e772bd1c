import { HtmlView } from '../src/kit/HtmlView';
import { CustomerServiceSheet } from '../src/resources/CustomerServiceSheet';
import type { Samples } from './KitPage';

const html = `<p>1、购买后不支持退款，如有疑问请<a href="/contact/wx">联系客服</a>。</p>
<p>2、详情见<a href="${location.origin}/web.html">活动规则</a>。</p>
<p>3、<b onclick="document.title='harmed'">球币</b>不可提现。</p>
<img src="x" onerror="document.title='harmed'"><script>document.title='harmed'</script><form>密码<input></form>
<a href="javascript:document.title='harmed'">链接</a>`;

export default {
  HtmlView: () => <HtmlView html={html} className="mx-16 text-14 text-sub leading-[1.6]" />,
  CustomerServiceSheet: () => (
    <div className="px-16">
      <CustomerServiceSheet tipKey="viewpoint_tip" className="text-12 text-faint leading-[1.2]" />
    </div>
  ),
} satisfies Samples;
