/*
 * Simulates motor insurance, from the check of a registration number to the order. A quotation
 * either stores a new vehicle in the garage or finds a saved one by its channel id, and the order
 * later looks up the same id and works out the price again. The garage is shared by these
 * requests, while a purchase goes into the common policy book with the registration number as the
 * insured name. That is how a later check recognises a vehicle that was insured here.
 */
import type { Vehicle } from 'app/pages/insurance/types'
import { areaTree } from '../businessLoan/areas'
import { fail, get, ok, post, remember } from '../reply'
import { book, MEMBER, placeOrder } from './policies'
import { coversOf, previewOf, productOf } from './products'

/**
 * Values are in hundredths, so 7.5 million becomes 750_000_000. The body types alternate: an odd
 * id gives 2, an even one 1, which are the ids in the list of body types.
 */
const saved = (id: number, registrationNo: string, vehicleMake: string, vehicleModel: string, millions: number) => ({
  ...MEMBER,
  ...{ id, registrationNo, vehicleMake, vehicleModel },
  vehicleChannelId: `VC${id}`,
  vehicleValue: millions * 100_000_000,
  color: 'Silver',
  chassisNo: `JTDBR32E72004518${id}`,
  engineNo: `2ZR48193${id}`,
  bodyType: 1 + (id % 2),
  manuYear: '2018',
  stateName: 'Lagos',
  cityName: 'Ikeja',
})

export const VEHICLES = [
  saved(1, 'LND482KJ', 'Toyota', 'RAV4', 12),
  saved(2, 'KJA731AB', 'Honda', 'Accord', 7.5),
  saved(3, 'ABC205XY', 'Kia', 'Sportage', 9),
  saved(4, 'EKY999ZZ', 'Ford', 'Edge', 8),
]

/** The check reports that the first one is insured. Only the order reports that another insurer covers the second. */
const INSURED = 'ABC205XY'
const INSURED_ELSEWHERE = 'EKY999ZZ'

/**
 * The array is copied so that adding or deleting vehicles leaves `VEHICLES` intact for the
 * examples. `lastId` does not go down when a vehicle is deleted, so an id is not given out twice.
 */
const garage = remember(() => ({ lastId: VEHICLES.length, vehicles: [...VEHICLES] as Vehicle[] }))

/** The price of comprehensive cover is a twentieth of the vehicle's value. */
function priceOf(code: string | undefined, vehicle: Vehicle) {
  const { premium } = productOf(code)
  // The product's premium is the lower limit for comprehensive cover. A vehicle worth
  // 1_200_000_000 costs 60_000_000, unless that limit is higher; one without a value costs the
  // limit. Other products have a fixed price.
  const amount = code === 'lw_cx_003' ? Math.max(premium, Math.round((vehicle.vehicleValue ?? 0) / 20)) : premium
  return { amount, paymentAmount: amount }
}

export const quoteFor = (code: string | undefined, vehicleInfo: Vehicle) => ({
  vehicleInfo,
  premiumInfo: priceOf(code, vehicleInfo),
  insuranceCoversList: coversOf(code),
})

/**
 * The position gives the code, so the make that stands first gets C0 and with it the long list of
 * models.
 */
const MAKES = [
  'Toyota',
  'Honda',
  'Acura',
  'Audi',
  'BMW',
  'Ford',
  'Hyundai',
  'Innoson',
  'Kia',
  'Lexus',
  'Mazda',
  'Nissan',
]
/**
 * Ten lines, ten trims and ten engines combine to the thousand models; the other makes offer just
 * the trims.
 */
const LINES = ['Avalon', 'Camry', 'Corolla', 'Hiace', 'Highlander', 'Hilux', 'Prado', 'RAV4', 'Sienna', 'Yaris']
const TRIMS = ['Base', 'Classic', 'Comfort', 'Executive', 'Limited', 'Premium', 'Sport', 'Touring', 'Urban', 'Wagon']
const ENGINES = ['1.4', '1.6', '1.8', '2.0', '2.2', '2.4', '2.7', '3.0', '3.5', '4.0']
const coded = (names: string[]) => names.map((name, index) => ({ code: `C${index}`, name }))
const numbered = (names: string[]) => names.map((name, index) => ({ id: index + 1, name }))

/** The first make has a thousand models. */
const modelsOf = (makeCode?: string) =>
  coded(
    makeCode === 'C0'
      ? LINES.flatMap(line => TRIMS.flatMap(trim => ENGINES.map(size => `${line} ${trim} ${size}`)))
      : TRIMS,
  )

const byChannel = (id?: string) => garage.vehicles.find(({ vehicleChannelId }) => vehicleChannelId === id)
const GONE = fail('14020026', 'This vehicle is no longer on your list')

/**
 * Orders store the plate as `insuredName`, so a plate in the policy book counts as insured,
 * whatever the status of that policy.
 */
const isInsured = (plate?: string) =>
  plate === INSURED || book.policies.some(({ insuredName }) => insuredName === plate)

export const handlers = [
  get('/api/finance-insure-product/v1/auto/insurance/preview', ({ query }) =>
    ok({
      ...previewOf(query.insuranceCode),
      premiumInfo: priceOf(query.insuranceCode, {}),
      faqList: [
        { question: 'When does my cover begin?', answer: 'At midnight after your payment.' },
        {
          question: 'How do I claim?',
          answer: 'Report the accident within 48 hours. The claims guide lists what we need.',
          jumpText: 'claims guide',
          jumpUrl: '/tillora/insurance/claim',
        },
      ],
    }),
  ),
  // The list has no `vehicleChannelId`: the check of the registration number returns it.
  post('/api/finance-insure-product/v1/auto/insurance/vehicleInfoList', () =>
    ok(garage.vehicles.map(({ vehicleChannelId: _, ...vehicle }) => vehicle)),
  ),
  get('/api/finance-insure-product/v1/auto/insurance/deleteVehicleInfo', ({ query }) => {
    garage.vehicles = garage.vehicles.filter(({ id }) => id !== Number(query.id))
    return ok()
  }),
  post<Vehicle>('/api/finance-insure-product/v1/auto/insurance/editVehicleInfo', ({ body }) => {
    // The vehicle is replaced by a merged copy and not changed in place, because the seeded
    // objects are shared with `VEHICLES`. An id that is not in the garage changes nothing.
    garage.vehicles = garage.vehicles.map(vehicle => (vehicle.id === body.id ? { ...vehicle, ...body } : vehicle))
    return ok()
  }),
  get('/api/finance-insure-product/v1/auto/insurance/checkRegistrationNo', ({ query: { registrationNo } }) => {
    // An unknown plate still passes, with a bare vehicle and `isComplete` false, so that the
    // member can fill in the rest.
    const known = garage.vehicles.find(vehicle => vehicle.registrationNo === registrationNo)
    if (isInsured(registrationNo)) return ok({ result: false, failType: 2 })
    return ok({ result: true, isComplete: !!known, vehicleInfo: known ?? { registrationNo, vehicleType: 1 } })
  }),
  post<{ insuranceCode: string; vehicle: Vehicle; contact: object }>(
    '/api/finance-insure-product/v1/auto/insurance/quotation',
    ({ body: { insuranceCode, vehicle, contact } }) => {
      // Contact details mark a vehicle that was just entered. It gets a new id, goes to the front
      // and replaces an entry with the same plate.
      if (contact) {
        const id = ++garage.lastId
        const others = garage.vehicles.filter(({ registrationNo }) => registrationNo !== vehicle?.registrationNo)
        garage.vehicles = [{ ...contact, ...vehicle, id, vehicleChannelId: `VC${id}` }, ...others]
      }
      // The vehicle stored above is at index 0. Without contact details the channel id must lead
      // to a saved vehicle.
      const quoted = contact ? garage.vehicles[0] : byChannel(vehicle?.vehicleChannelId)
      return quoted ? ok(quoteFor(insuranceCode, quoted)) : GONE
    },
  ),
  post<{ insuranceCode: string; vehicleChannelId: string; premium: number }>(
    '/api/finance-insure-product/v1/auto/insurance/createOrder',
    ({ body: { insuranceCode, vehicleChannelId, premium } }) => {
      // The checks run from the vehicle to its cover to the price, and the first that fails
      // decides the error. Nothing is stored before they have passed.
      const vehicle = byChannel(vehicleChannelId)
      if (!vehicle) return GONE
      const { registrationNo: insuredName } = vehicle
      if (isInsured(insuredName) || insuredName === INSURED_ELSEWHERE) return fail('14020025', 'The vehicle is insured')
      // The price is worked out again from the stored vehicle. If its value was edited after the
      // quotation and the price moved, the old premium is refused.
      if (premium !== priceOf(insuranceCode, vehicle).amount) return fail('14020027', 'The premium has changed')
      // Duration type 3 makes the policy last 365 days.
      return placeOrder(insuranceCode, premium, { insuredName, durationType: 3 })
    },
  ),
  get('/api/finance-insure-product/v1/insure/common/vehicleConfigInfo', () =>
    ok({
      colorList: ['Black', 'Blue', 'Grey', 'Red', 'Silver', 'White'],
      vehicleMakeList: coded(MAKES),
      bodyTypeList: numbered(['Saloon', 'SUV']),
      vehicleTypeList: numbered(['Private car', 'Commercial car', 'Bus']),
      areaList: areaTree,
      channelsAreaList: areaTree,
      insured: MEMBER,
    }),
  ),
  get('/api/finance-insure-product/v1/insure/common/vehicleModelList', ({ query }) => ok(modelsOf(query.code))),
]
