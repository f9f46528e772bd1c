/** Sends a notification, or makes the link that opens the app as the notification would. */
export const notifyPage = `<!doctype html>
<html lang="zh-CN">
<meta name="viewport" content="width=device-width" />
<title>发送通知</title>
<style>
  body { max-width: 400px; margin: 24px auto; padding: 0 16px; font: 15px/1.6 system-ui; }
  label, input { display: block; width: 100%; box-sizing: border-box; }
  input { margin-bottom: 12px; padding: 8px; font: inherit; }
  button { padding: 8px 24px; font: inherit; }
</style>
<h1>发送通知</h1>
<form>
  <label>标题 <input name="title" value="系统通知" /></label>
  <label>内容 <input name="body" value="用户协议已更新，点击查看" /></label>
  <label>path：网址或页面 <input name="path" value="/webview" /></label>
  <label>arguments <input name="arguments" /></label>
  <label>params：JSON <input name="params" placeholder='{"index":"1"}' /></label>
  <button>发送</button> <output></output>
  <p><a target="_blank">以此通知启动应用</a></p>
</form>
<script>
  const form = document.forms[0];
  const link = form.querySelector('a');
  const output = form.querySelector('output');
  form.arguments.value = location.origin + '/html/serviceAgreement.html';

  const filled = (...names) =>
    Object.fromEntries(names.map(name => [name, form[name].value]).filter(([, value]) => value));

  form.oninput = () => {
    link.href = '/?notification=' + encodeURIComponent(JSON.stringify(filled('path', 'arguments', 'params')));
  };
  form.oninput();

  form.onsubmit = async event => {
    event.preventDefault();
    const { params, ...notification } = filled('title', 'body', 'path', 'arguments', 'params');
    try {
      const body = JSON.stringify({ ...notification, ...(params && { params: JSON.parse(params) }) });
      const answer = await fetch('/notify', { method: 'POST', headers: { 'content-type': 'application/json' }, body });
      output.value = answer.ok ? '已发送到 ' + (await answer.text()) + ' 个窗口' : '发送失败';
    } catch (error) {
      output.value = String(error);
    }
  };
</script>
`;
