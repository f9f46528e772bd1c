import { AvatarNameLabel } from '../account/AvatarNameLabel';
import { pages } from '../core/pages';
import { Block } from '../kit/Block';
import type { CellProps } from '../kit/list/GroupedList';
import { RoundedButton } from '../kit/RoundedButton';
import { onEvent } from '../platform/analytics';
import type { SubsExpertEntity } from './SubsExpertEntity';

/** An expert among those who can be subscribed to. */
export function SubsExpertCard({ row: expert }: CellProps<SubsExpertEntity>) {
  const { id, valid, subsCnt } = expert;
  const figures = [
    ['价格', expert.subsPrice],
    ['文章数', expert.validTotal],
    ['有效期', expert.subsDayTime],
    ['订阅人数', subsCnt ? `${subsCnt}人` : null],
  ] as const;

  function open() {
    onEvent('dypd', { dypd: '0' });
    void pages.push('/user/page', { args: id, params: { type: '2', index: 'dingyue' } });
  }
  function subscribe() {
    onEvent('dypd', { dypd: '1' });
    void pages.push('/pick/subs/pay', { args: id });
  }
  return (
    <Block className="mx-8 mt-8 p-12" onTap={open}>
      <div className="flex items-center justify-between gap-8">
        <AvatarNameLabel
          logo={expert.logo}
          userId={id}
          name={expert.name}
          tags={expert.tagList}
          nameClass="font-medium text-15"
          needJump={open}
        />
        <RoundedButton className="h-28 w-72 shrink-0 bg-brand text-13 text-white" onTap={subscribe}>
          {expert.isSubscribed ? '去续订' : '订阅'}
        </RoundedButton>
      </div>
      {!!valid && (
        <p className="mt-8 text-12 text-sub">
          当前有<span className="text-brand">{valid}</span>篇订阅文章可供查看
        </p>
      )}
      <dl className="mt-12 grid grid-cols-4 rounded-4 bg-ground py-8 text-center">
        {figures.map(([label, value]) => (
          <div key={label} className="flex min-w-0 flex-col-reverse px-2">
            <dt className="text-11 text-faint">{label}</dt>
            <dd className="truncate font-medium text-14">{value ?? '-'}</dd>
          </div>
        ))}
      </dl>
    </Block>
  );
}
