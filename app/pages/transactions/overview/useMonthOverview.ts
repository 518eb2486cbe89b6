import { type ResponseEnvelope, useLoad } from 'app/request'

type Read<Overview> = (body: { selectDate: string }) => Promise<ResponseEnvelope<Overview>>

/**
 * The result of `read` for the month, while its tab shows. A month without transactions may have no data. The previous
 * overview stays while the next one loads.
 */
export const useMonthOverview = <Overview>(read: Read<Overview>, selectDate: string, isShown: boolean) =>
  useLoad(async (): Promise<Partial<Overview>> => (await read({ selectDate })).data ?? {}, {
    key: selectDate,
    enabled: isShown,
    keepsPrevious: true,
    keepsFresh: true,
  })
