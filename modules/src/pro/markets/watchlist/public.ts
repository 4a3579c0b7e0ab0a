// Apart from the lists: the kit that drags rows must not load with them.
export { EditProWatchlistScene } from './EditProWatchlistScene';
