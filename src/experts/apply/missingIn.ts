import type { ExpertApplyEntity } from './ExpertApplyEntity';

const isBetween = (text: string | null, least: number, most: number) =>
  text !== null && text.length >= least && text.length <= most;

/** What an application still lacks, as the user is told; nothing when it can be filed. */
export function missingIn(draft: ExpertApplyEntity, proofs: readonly string[], agrees: boolean) {
  const { logo, name, type, info, realName, idCard, idCard1, idCard2, wechat } = draft;
  const checks: readonly (readonly [given: unknown, text: string])[] = [
    [logo, '请添加头像'],
    [name, '请输入昵称'],
    [isBetween(name, 2, 6), '请输入2-6字昵称'],
    [type, '请选择擅长领域'],
    [info, '请输入专家介绍'],
    [realName, '请输入姓名'],
    [idCard, '请输入身份证号'],
    [isBetween(idCard, 18, 18), '请输入正确的身份证号'],
    [idCard1 && idCard2, '请添加身份证照片'],
    [proofs.length, '请添加证明截图'],
    [wechat, '请输入联系微信'],
    [agrees, '请同意《自媒体协议》'],
  ];
  return checks.find(([given]) => !given)?.[1];
}
