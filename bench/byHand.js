// The match list as somebody would write it who wants nothing but speed: no records, no state, no components. It draws
// the same cells as the app, and after a reload only those that have changed.

const list = document.getElementById('list');
// As high as in the app, and with as many cells.
const { height, cells: drawnAtFirst } = Object.fromEntries(new URLSearchParams(location.search));
list.style.height = `${height}px`;

/** The drawn rows, with their elements and what these hold. */
let cells = [];
let rows = [];

globalThis.load = async () => {
  rows = (await (await fetch('/byHand/matches')).json()).d;
  if (cells.length && cells.every(({ id }, i) => rows[i]?.id === id)) cells.forEach(update);
  else {
    list.textContent = '';
    cells = [];
    drawMore(Number(drawnAtFirst));
  }
};

function update(cell, i) {
  const html = cellHtml(rows[i]);
  if (html !== cell.html) cell.element.innerHTML = cell.html = html;
}

function drawMore(count) {
  const start = cells.length;
  const html = rows.slice(start, start + count).map(cellHtml);
  const dayOf = row => rows[row]?.matchTime.slice(0, 10);
  const boxes = html.map((cell, i) => {
    const header = dayOf(start + i) === dayOf(start + i - 1) ? '' : headerHtml(dayOf(start + i));
    return `${header}<article class="relative mx-8 mb-8 rounded-8 bg-white px-12 py-9 text-11 text-sub shadow-card">${cell}</article>`;
  });
  list.insertAdjacentHTML('beforeend', boxes.join(''));
  const elements = list.querySelectorAll('article');
  cells.push(...html.map((cell, i) => ({ id: rows[start + i].id, element: elements[start + i], html: cell })));
}

list.addEventListener('scroll', () => {
  if (list.scrollTop + 2 * list.clientHeight > list.scrollHeight) drawMore(12);
});

function headerHtml(day) {
  const date = new Date(`${day}T00:00`);
  const isToday = date.toDateString() === new Date().toDateString();
  const text = `${isToday ? '今天 ' : ''}${day.slice(5).replace('-', '/')} 周${'日一二三四五六'[date.getDay()]}`;
  return `<header class="sticky top-0 z-1"><h2 class="flex h-28 items-center justify-center bg-ground px-16 text-12 text-ink">${text}</h2></header>`;
}

const escapes = { '&': '&amp;', '<': '&lt;', '"': '&quot;' };
const safe = text => String(text ?? '').replace(/[&<"]/g, sign => escapes[sign]);

const image = (name, width, height, look = '') =>
  `<img src="/assets/image/${name}" srcset="/assets/image/${name} 3x" alt="" class="${look}" style="width:${width}px;height:${height}px" draggable="false">`;

function cellHtml(match) {
  const events = match.majorEventList ?? [];
  const [note, name, verb] = noteOf(match);
  return `<button type="button" aria-label="${safe(match.homeName)} ${safe(match.guestName)}" class="absolute inset-0"></button>
${topLine(match)}${mainLine(match)}${events.length ? eventBlock(match, events) : ''}${bottomLine(match, events)}
${note ? `<p class="mt-9 -mb-9 flex justify-center whitespace-pre border-line border-t-[0.5px] text-brand leading-26">${note}<span class="line-clamp-1 whitespace-normal break-all text-right">${safe(name)}</span>${safe(verb)}</p>` : ''}`;
}

function topLine(match) {
  const badge = (text, color) =>
    `<button type="button" class="touch-40 rounded-2 border-[0.5px] border-current px-2 text-10 leading-14" style="color:${color}">${text}</button>`;
  const ticket = match.jcMatchNo ?? match.dcMatchNo ?? match.sfcMatchNo;
  const isRunning = match.status === '2' || match.status === '4';
  return `<div class="flex h-24 items-center gap-6 whitespace-nowrap">
<div class="flex min-w-[calc(50%-34px)] gap-5 *:shrink-0">
<span class="shrink! truncate" style="color:${match.leagueColor}">${safe(match.leagueName)}</span>
${match.rounds ? `<span>第${safe(match.rounds)}轮</span>` : ''}<span>${match.matchTime.slice(11, 16)}</span>${ticket ? `<span>${safe(ticket)}</span>` : ''}</div>
<div class="min-w-max shrink-99999 basis-56 text-center" style="color:${match.color}">${match.show === '未' ? '' : safe(match.show)}${isRunning ? `<span class="animate-blink">'</span>` : ''}</div>
<div class="flex shrink-0 grow justify-end gap-6">${match.intelligence === 1 ? badge('情报', '#e97e00') : ''}${match.lineup === 1 ? badge('首发', '#e0402d') : ''}${match.planCnt ? badge(`方案${match.planCnt > 99 ? '99+' : match.planCnt}`, '#4c84f7') : ''}</div></div>`;
}

function mainLine(match) {
  const { homeScore90: home, guestScore90: guest } = match;
  const started = home !== null;
  const color = lead => (started ? (lead < 0 ? 'text-[#fa9f9f]' : 'text-brand') : 'text-faint');
  const score = (text, look) =>
    `<span class="h-29 w-20 shrink-0 rounded-4 bg-[#f7f7f7] text-center font-din text-14 leading-29 ${look}">${text}</span>`;
  const card = (name, count) =>
    count
      ? `<span class="relative shrink-0 text-10 text-white leading-14">${image(name, 11, 14, 'absolute inset-0')}<span class="relative block w-11 text-center">${count}</span></span>`
      : '';
  const ranking = text => (text ? `<span class="shrink-0 text-faint">[${safe(text)}]</span>` : '');
  const name = text =>
    `<span class="wrap-break-word line-clamp-2 text-balance font-medium text-14 text-ink leading-17">${safe(text)}</span>`;
  return `<div class="mt-4 flex h-36 items-center gap-5"><div class="flex min-w-0 flex-1 items-center gap-4 text-right">
<button type="button" aria-label="关注" aria-pressed="false" class="touch-40 mr-auto shrink-0"><span role="img" aria-hidden="true" class="block shrink-0" style="width:16px;height:16px;background:#999999;mask:url(/assets/image/match_unfocus.png) center / contain no-repeat"></span></button>
${card('yellow_card_left.png', match.homeYellow)}${card('red_card_left.png', match.homeRed)}${ranking(match.homeRanking)}${name(match.homeName)}</div>
${score(started ? home : 'V', color(home - guest))}${score(started ? guest : 'S', color(guest - home))}
<div class="flex min-w-0 flex-1 flex-row-reverse items-center justify-end gap-4">${match.video === 1 ? liveMarker(match.liveLogos) : ''}
${card('yellow_card_right.png', match.guestYellow)}${card('red_card_right.png', match.guestRed)}${ranking(match.guestRanking)}${name(match.guestName)}</div></div>`;
}

const liveMarker = logos =>
  logos
    ? `<span class="relative ml-auto grid size-30 shrink-0 place-items-center">${image('expert_live.gif', 30, 30, 'absolute inset-0')}<img src="${safe(logos.split(',')[0])}" alt="" loading="lazy" draggable="false" class="network-image relative size-22 rounded-full border-[0.5px] border-line" onload="this.toggleAttribute('data-loaded', true)"></span>`
    : image('soccer_live_animation.png', 18, 14, 'ml-auto');

const halfText = match => (match.homeScoreHalf === null ? '' : `半:${match.homeScoreHalf}-${match.guestScoreHalf}`);
const cornerText = match => (match.homeCorner === null ? '' : `角:${match.homeCorner}-${match.guestCorner}`);

const icons = {
  1: 'jinqiu',
  2: 'hongpai',
  3: 'huangpai',
  7: 'dianqiu',
  8: 'wulong',
  9: 'lianghuang',
  13: 'shidian',
  14: 'var',
  21: 'zg',
  37: 'jiaoqiu',
  110: 'huanshang',
  111: 'huanxia',
};

function eventBlock(match, events) {
  const side = (isHome, look) =>
    events
      .filter(event => event.isHome === isHome)
      .map(
        ({ kind, name, time }) => `<div class="flex h-13 items-center gap-4 ${look}">
<i class="mx-2 size-4 shrink-0 rounded-full bg-hollow"></i><span class="mx-2 shrink-0">${image(`match_icon_${icons[kind] ?? 'jinqiu'}.png`, 8, 8)}</span>
<span class="shrink-0">${safe(time)}'</span><span class="truncate">${safe(name)}</span></div>`,
      )
      .join('');
  return `<div class="mt-4 grid grid-cols-[minmax(0,1fr)_57px_minmax(0,1fr)] text-10 text-faint"><div class="border-hollow border-r">${side(1, 'flex-row-reverse -mr-4')}</div>
<div class="text-center text-11 text-sub"><p>${halfText(match)}</p><p>${cornerText(match)}</p></div><div class="border-hollow border-l">${side(0, '-ml-4')}</div></div>`;
}

function bottomLine(match, events) {
  if (match.status === '1') return `<div class="h-15">${oddsLine(match.oddsList ?? [])}</div>`;
  return events.length
    ? ''
    : `<p class="h-15 whitespace-pre text-center">${[halfText(match), cornerText(match)].filter(Boolean).join('  ')}</p>`;
}

const plays = { 1001: 'spf', 1006: 'slf', 1007: 'dlx' };

function oddsLine(odds) {
  const lines = Object.entries(plays).flatMap(([play, items]) =>
    odds.filter(({ c, p }) => c === 1 && p === Number(play)).map(({ l, o2 }) => oddsHtml(items, l, JSON.parse(o2))),
  );
  const look =
    lines.length === 2 ? 'gap-50 *:flex-1 *:first:text-right' : '*:flex-1 *:nth-2:text-center *:nth-3:text-right';
  return `<p class="flex whitespace-pre text-faint ${look}">${lines.join('')}</p>`;
}

function oddsHtml(items, line, prices) {
  const texts = [...items].map(item =>
    item === 'l'
      ? `<span class="font-medium text-sub">${safe(line)}</span>`
      : safe(prices.find(({ i }) => i === item).o),
  );
  return `<span>${texts.join(' ')}</span>`;
}

function noteOf(match) {
  if (match.status !== '7' || match.homeScoreOt === null) {
    if (match.neutrality !== 1) return [];
    return match.locationCn ? ['中立场：', match.locationCn] : ['中立场'];
  }
  const { homeScorePk: home, guestScorePk: guest } = match;
  const lead = home === null ? match.homeScoreOt - match.guestScoreOt : home - guest;
  const penalties = home === null ? '' : `  点球[${home}-${guest}]`;
  const scores = `90分钟[${match.homeScore90}-${match.guestScore90}]  120分钟[${match.homeScoreOt}-${match.guestScoreOt}]${penalties}  `;
  return [scores, lead > 0 ? match.homeName : match.guestName, '胜出'];
}

load();
