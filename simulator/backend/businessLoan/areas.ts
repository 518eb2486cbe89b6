/*
 * Turns a nested table of place names into the three-level tree of codes that address forms choose
 * from. The tree is built once, when the module loads, and one route returns it whole.
 */
import { get, ok } from '../reply'

/**
 * Codes come from the order of the entries, so a state added in the middle changes the codes of
 * those after it. Gulani has no areas, to try a form whose last level is empty.
 */
const STATES: Record<string, Record<string, string[]>> = {
  Abuja: { 'Abuja Municipal': ['Garki', 'Maitama', 'Wuse'], Bwari: ['Dutse', 'Kubwa'] },
  Anambra: { 'Awka South': ['Amawbia', 'Awka'], 'Onitsha North': ['Inland Town', 'Main Market'] },
  Kano: { Fagge: ['Kwari', 'Sabon Gari'], Nassarawa: ['Bompai', 'Gama'] },
  Lagos: {
    Alimosho: ['Egbeda', 'Ikotun', 'Ipaja'],
    'Eti-Osa': ['Ajah', 'Ikoyi', 'Lekki', 'Victoria Island'],
    Ikeja: ['Adeniyi Jones', 'Allen', 'Computer Village', 'Opebi'],
    Surulere: ['Aguda', 'Ijesha', 'Ojuelegba'],
  },
  Oyo: { 'Ibadan North': ['Agodi', 'Bodija', 'Mokola'], 'Ibadan South-West': ['Oke-Ado', 'Ring Road'] },
  Rivers: { 'Obio-Akpor': ['Rumuokoro', 'Rumuola'], 'Port Harcourt': ['Diobu', 'Old GRA'] },
  Yobe: { Damaturu: ['Ajari', 'Nayinawa'], Gulani: [] },
}

/** A code starts with that of the level above: Lagos is "NG04", Ikeja "NG0403". */
const code = (above: string, index: number) => `${above}${String(index + 1).padStart(2, '0')}`

/** States, their local government areas, and the areas within those. */
export const areaTree = Object.entries(STATES).map(([state, lgas], stateIndex) => {
  const stateCode = code('NG', stateIndex)
  return {
    areaCode: stateCode,
    areaName: state,
    children: Object.entries(lgas).map(([lga, areas], lgaIndex) => {
      // Damaturu, first in the seventh state, is NG0701 and its first area NG070101. Areas have no
      // children field, while Gulani has an empty array.
      const lgaCode = code(stateCode, lgaIndex)
      const children = areas.map((areaName, index) => ({ areaCode: code(lgaCode, index), areaName }))
      return { areaCode: lgaCode, areaName: lga, children }
    }),
  }
})

export const handlers = [get('/api/sme-bff-product/merchant/platform/area/queryAllByCountry', () => ok(areaTree))]
