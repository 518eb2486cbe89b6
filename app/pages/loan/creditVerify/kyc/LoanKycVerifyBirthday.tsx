import RNBridge, { getMemberId } from 'app/bridge'
import { behindHostLoader } from 'app/bridge/hostLoader'
import { Card } from 'app/components'
import { idTypeOf, VERIFY_STATUS, VERIFY_TYPE } from 'app/pages/security/identity/constants'
import { tierUpApply } from 'app/pages/security/identity/memberService'
import { useOneAtATime } from 'app/utils'
import dayjs from 'dayjs'
import { Box } from 'design-kit'
import { useRef, useState } from 'react'
import { LoanButton } from '../../components/LoanButton'
import type { NoticeHandle } from '../../components/NoticeDialog'
import { useFaceToken, useIdentityInfo, useUpgrapeKYCActions } from '../../identity/store'
import { Accent, AccentLink, SelectField } from '../components/fields'
import { FactRow } from '../components/pieces'
import { toastRefusal } from '../model'
import { KycNoticeDialog, KycPage } from './components/KycPage'
import type { IdentityRecord, KycProps } from './model'

const masked = (number: string) => number && `${number.slice(0, 3)}*****${number.slice(-3)}`

/** Shows the record that was found for a face. The member makes it theirs by knowing its date of birth. */
export default function LoanKycVerifyBirthday({ navigation, route: { params } }: KycProps) {
  const {
    fullName,
    gender,
    birthday,
    verifyType = VERIFY_TYPE.BVN,
    verifyNum = '',
  } = useIdentityInfo() as IdentityRecord
  const faceToken = useFaceToken()
  const { updateKeyValue, knowStatus } = useUpgrapeKYCActions()
  const { run, isRunning } = useOneAtATime()
  const [picked, setPicked] = useState<number>()
  const dialog = useRef<NoticeHandle>(null)
  const goBack = () => RNBridge.pop(navigation)
  const rows = { 'Full Name': fullName, Gender: gender, [idTypeOf(verifyType).name]: masked(verifyNum) }

  function pickBirthday() {
    const now = dayjs()
    const range = { startDate: now.subtract(100, 'year').valueOf(), endDate: now.valueOf() }
    const selectDate = picked ?? now.subtract(30, 'year').valueOf()
    RNBridge.showDatePickerByMode({ title: 'Date of Birth', selectDate, ...range }).then(setPicked, () => {})
  }

  async function verify() {
    if (!birthday || !verifyNum) {
      return dialog.current?.show({
        content: 'Unable to retrieve your real-name information, please enter it manually.',
        onConfirm: goBack,
      })
    }
    if (!dayjs(picked).isSame(birthday, 'day')) {
      return dialog.current?.show({
        title: "Date of Birth Doesn't Match",
        content: 'Please check the date, or enter your information manually.',
        confirmBtnText: 'Try Again',
      })
    }
    const request = { memberId: getMemberId(), scene: params?.scene ?? 'OTHER', verifyType, verifyNum, faceToken }
    const { data } = await behindHostLoader(() => tierUpApply({ ...request, isBlackBox: true }))
    const { needIndustry, needAddress } = await knowStatus()
    if (!navigation.isFocused()) return
    updateKeyValue({ key: 'verifyType', value: verifyType })
    updateKeyValue({ key: 'verifyNumber', value: verifyNum })
    const hasPassed = data?.status === VERIFY_STATUS.SUCCESSFUL
    if (hasPassed && needIndustry) navigation.replace('LoanKycCollectPEP', { ...params, hideClose: 1 })
    else if (hasPassed && needAddress) navigation.replace('LoanKycCompleteAddress', { ...params, hideClose: 1 })
    else navigation.replace('LoanKycResult', params)
  }

  const disown = () =>
    dialog.current?.show({
      title: 'Not Your Information?',
      content: 'You can verify with the number of your BVN or NIN instead.',
      confirmBtnText: 'Enter Information Manually',
      onConfirm: goBack,
    })

  const foot = (
    <Box gap="spacingX6">
      <AccentLink variant="fontT2" textAlign="center" onPress={disown}>
        This is not my information
      </AccentLink>
      <LoanButton
        title="Next"
        disabled={picked === undefined}
        loading={isRunning}
        onPress={() => void run(verify).catch(toastRefusal)}
      />
    </Box>
  )
  return (
    <KycPage navigation={navigation} title="Confirm Your Identity" foot={foot} onBack={goBack}>
      <Card title="We found this information">
        {Object.entries(rows).map(([label, value]) => (
          <FactRow key={label} label={label}>
            <Accent variant="fontT3_M">{value || '--'}</Accent>
          </FactRow>
        ))}
      </Card>
      <Card title="Confirm that it is yours">
        <SelectField
          label="Date of Birth"
          value={picked === undefined ? '' : dayjs(picked).format('MMM DD, YYYY')}
          onPress={pickBirthday}
        />
      </Card>
      <KycNoticeDialog ref={dialog} />
    </KycPage>
  )
}
