import { rowsOf } from '../../core/readRows';
import { record, text } from '../../core/record';
import { LeagueChannelEntity } from '../LeagueChannelEntity';

export class ChannelCountryEntity extends record({ country: text, list: rowsOf(LeagueChannelEntity) }) {}

/** A part of the world with its countries and their leagues. */
export class ChannelAreaEntity extends record({ area: text, list: rowsOf(ChannelCountryEntity) }) {}
