import { addDays, format, isSameDay, isSameYear, parseISO, startOfDay } from 'date-fns';
import { zhCN } from 'date-fns/locale/zh-CN';

/** Dates from the server are local times: read and write them here, never with `new Date(text)`. */
export const DateFormatUtils = {
  formatDateTime: (date: Date, pattern: string) => format(date, pattern, { locale: zhCN }),

  /** Fails when the text is no date. */
  formatDateString: (text: string, pattern: string) => DateFormatUtils.formatDateTime(parseISO(text), pattern),

  formatTimeStamp: (time: number) => (time === 0 ? '' : DateFormatUtils.formatDateTime(new Date(time), 'MM-dd HH:mm')),
};

export const formatedString = (date: Date, pattern = 'yyyy-MM-dd HH:mm:ss') =>
  DateFormatUtils.formatDateTime(date, pattern);

/** Whether the date lies in the calendar day that many days from today. */
export const isInDay = (date: Date, days: number) => isSameDay(date, addDays(new Date(), days));

export const isInToday = (date: Date) => isInDay(date, 0);

export const isInTommorow = (date: Date) => isInDay(date, 1);

export const isInThisYear = (date: Date) => isSameYear(date, new Date());

export const nextStartDay = (date: Date, days = 1) => startOfDay(addDays(date, days));

/** The text under which the store keeps a time: local and without zone. */
export const storedTime = (date: Date) => format(date, "yyyy-MM-dd'T'HH:mm:ss.SSS");
