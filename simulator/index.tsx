/*
 * Chooses from the query string what to start: the catalogue as JSON text, the bare phone or the
 * desk. Each module loads on demand.
 */
import { readAddress } from './address'

const address = readAddress(location.search)
const root = document.getElementById('root') as HTMLElement

// Tools read the list of pages as JSON.
if (location.search === '?catalogue')
  void import('./catalogue').then(({ catalogue }) => root.append(JSON.stringify(catalogue)))
else if (address.bare) void import('./phone').then(({ startPhone }) => startPhone(address, root))
else void import('./desk').then(({ openDesk }) => openDesk(address, root))
