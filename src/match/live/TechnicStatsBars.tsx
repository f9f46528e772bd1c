import { observer } from 'mobx-react-lite';
import { useFound } from '../../core/PageStackView';
import { StatRow } from '../parts/StatRow';
import { sideColors } from '../parts/sideColors';
import { ZqLiveController } from './ZqLiveController';

/** All statistics in their groups, each a pair of bars that grow from the middle. */
export const TechnicStatsBars = observer(() => (
  <div className="px-12 pt-20">
    {useFound(ZqLiveController)
      .technic.value?.technicDetail?.filter(group => !group.isNoData)
      .map(({ title, technicDetail }, i) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: two groups may have one title
        <section key={i} className="not-last:mb-10">
          <h3 className="mb-10 font-medium text-14">{title}</h3>
          {technicDetail!
            .filter(row => row.isHasData)
            .map((row, i) => (
              <StatRow
                // biome-ignore lint/suspicious/noArrayIndexKey: two rows may have one kind
                key={i}
                name={row.technicCn ?? ''}
                left={{ text: row.homeData, value: row.homeInt ?? 0, color: sideColors.home.main }}
                right={{ text: row.guestData, value: row.guestInt ?? 0, color: sideColors.guest.main }}
                className="mb-14 h-36 justify-between px-5"
                valueClass="font-din text-16"
              />
            ))}
        </section>
      ))}
  </div>
));
