/*
 * Supplies the shared statement form with Lockora's two preset periods, its earliest day and the
 * export request. Once the form reports the statement as sent, the result page takes this page's
 * place and receives the email.
 */
import type { Navigation } from 'app/bridge'
import { StatementForm } from 'app/components/savings'
import { getMemberDetailInfo } from 'app/pages/security/settings/service'
import { dataOf, useLoad } from 'app/request'
import dayjs from 'dayjs'
import { FIRST_DAY } from '../constants'
import { exportStatement } from '../service'

/**
 * Translates the form's period into the `rangeType` of `exportStatement`, so 'year' is sent as 1.
 */
const RANGE_TYPES = { month: 0, year: 1, custom: 2 }

export default function LockoraDownloadStatement({ navigation }: { navigation: Navigation }) {
  // `knownEmail` is undefined until this has loaded. An empty `userEmail` also falls back to
  // `email`, because of `||`.
  const { data: member } = useLoad(() => getMemberDetailInfo().then(dataOf))
  return (
    <StatementForm
      navigation={navigation}
      product="Lockora"
      knownEmail={member?.userEmail || member?.email}
      periods={[
        { key: 'month', label: 'Past Month' },
        { key: 'year', label: 'Past Year' },
      ]}
      firstTime={dayjs(FIRST_DAY).valueOf()}
      submit={({ period, ...request }) => exportStatement({ ...request, rangeType: RANGE_TYPES[period] })}
      onSent={email => navigation.replace('LockoraDownloadStatementResult', { email })}
    />
  )
}
