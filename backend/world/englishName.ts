/*
 * Finds the town that a club's name begins with and puts town and remainder into English
 * separately, by the place of the town in the combined list.
 */
import { type Origin, towns } from './names.ts';

/**
 * Must keep the order and lengths of the parts in names.ts, since only the position links them.
 */
const townParts: Record<Origin, readonly [first: readonly string[], last: readonly string[]]> = {
  home: [
    'Lin,Wang,Bi,Yun,Shi,Song,Jin,Cheng,Qiu,Qing,Yan,Zhu,Shuang,Lu,Xing,Mei,Feng,He,Cang,He,Shan'.split(','),
    'xi,yu,wan,ling,qiao,pu,tan,quan,yan,lin,du,ting,gu,yuan'.split(','),
  ],
  abroad: [
    'Norden,Karl,Brun,Savo,Vis,Mal,Toren,Feran,Hagen,Lovi,Glen,Eisen,Leit,Pol,Os,Rich,Dal,Kamb,Lind,Sto,Turen,Kol,Iso,Bel'.split(
      ',',
    ),
    'burg,ton,haven,sk,vich,nia,vil,fos,berg,holm,sen,ria'.split(','),
  ],
};

const clubs = new Map([
  ['', 'Club'],
  ['飞鱼', 'Flyers'],
  ['石匠', 'Masons'],
  ['灯塔', 'Lighthouse'],
  ['赤狐', 'Red Foxes'],
  ['雪豹', 'Snow Leopards'],
  ['磐石', 'Rocks'],
  ['群帆', 'Sails'],
  ['铁马', 'Iron Horses'],
  ['竞技', 'Athletic'],
  ['联', 'United'],
  ['流浪者', 'Rovers'],
  ['城', 'City'],
]);

/** A club in English, if anybody has ever put its name into it. */
export function englishName(club: string, origin: Origin) {
  const [first, last] = townParts[origin];
  // The remainder must be known too, so merged clubs and lengthened towns give null.
  const place = towns[origin].findIndex(town => club.startsWith(town) && clubs.has(club.slice(town.length)));
  if (place < 0) return null;
  // Place 15 at home is 1 × 14 + 1, so "Wang" and "yu".
  const town = first[Math.floor(place / last.length)]! + last[place % last.length]!;
  return `${town} ${clubs.get(club.slice(towns[origin][place]!.length))}`;
}
