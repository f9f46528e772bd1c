import { action, observable } from 'mobx';
import { centreSports } from './CentreSport';
import { SportCentre } from './SportCentre';

/** The data centre of both sports. */
export class DataCentreController {
  readonly sports = centreSports.map(kind => new SportCentre(kind));
  @observable accessor headIndex = 0;

  @action showSport = (index: number) => {
    this.headIndex = index;
  };

  doRefresh = () => this.sports[this.headIndex]!.doRefresh();
}
