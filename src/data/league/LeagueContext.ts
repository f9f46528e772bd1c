import { createContext, useContext } from 'react';
import type { LeagueDataController } from './LeagueDataController';

/** The league on show. Several of them can lie on one page. */
export const LeagueContext = createContext<LeagueDataController>(null!);

export const useLeague = () => useContext(LeagueContext);
