import { expect, test } from 'vitest';
import { ExpertApplyEntity } from './ExpertApplyEntity';
import { missingIn } from './missingIn';

const full = {
  logo: 'a',
  name: '老顾',
  type: 3,
  info: ' ',
  realName: '顾明川',
  idCard: '11010119900307001X',
  idCard1: 'b',
  idCard2: 'c',
  wechat: 'gu',
};
const missing = (changes: object, proofs = ['d'], agrees = true) =>
  missingIn(new ExpertApplyEntity({ ...full, ...changes }), proofs, agrees);

test('an application is complete as soon as nothing is missing', () => {
  expect(missing({})).toBeUndefined();
  expect(missing({ name: '老顾侃球说球' })).toBeUndefined();
  expect(missing({}, [])).toBe('请添加证明截图');
  expect(missing({}, ['d'], false)).toBe('请同意《自媒体协议》');
});

test.each([
  [{ logo: null, name: '' }, '请添加头像'],
  [{ name: '', type: null }, '请输入昵称'],
  [{ name: '顾' }, '请输入2-6字昵称'],
  [{ name: '老顾侃球说球了' }, '请输入2-6字昵称'],
  [{ type: null }, '请选择擅长领域'],
  [{ info: '' }, '请输入专家介绍'],
  [{ realName: null }, '请输入姓名'],
  [{ idCard: null }, '请输入身份证号'],
  [{ idCard: '1101011990030700' }, '请输入正确的身份证号'],
  [{ idCard2: null }, '请添加身份证照片'],
  [{ wechat: '' }, '请输入联系微信'],
])('with %o the user first reads %s', (changes, text) => {
  expect(missing(changes)).toBe(text);
});
