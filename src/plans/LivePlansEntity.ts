import { pageOf, rowsOf } from '../core/readRows';
import { record } from '../core/record';
import { plansPerPage, Rows } from './Rows';

/** The plans of an expert who talks about a match right now, and a page of those of others. */
export class LivePlansEntity extends record({ recommend: rowsOf(Rows), other: pageOf(Rows, plansPerPage) }) {}
