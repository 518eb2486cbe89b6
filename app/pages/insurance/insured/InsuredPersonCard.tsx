/*
 * Shows whose data a policy is taken out for. InsuredPersonCard lists the member's record as rows,
 * OwnRecordSheet puts that list into a sheet, and InsuredLine gives the name alone with a link
 * beside it. They only display: item and insured may be missing while nothing is loaded, and
 * visibility and presses belong to the caller.
 */
import { formatLocalTime, maskNumber } from 'app/utils'
import { Box, Flex, px, QBActionBar, Text } from 'design-kit'
import { ScrollView } from 'react-native'
import { Link, Notice, TextValue } from '../components/parts'
import { fullName } from '../rules'
import type { Insured } from '../types'

/** The member's own data. It can only be changed in the host's profile. */
export function InsuredPersonCard({ item = {} }: { item?: Insured }) {
  // The keys serve as both titles and React keys, and their order here is the order on screen. BVN
  // and NIN go through maskNumber before they are shown.
  const rows = {
    'First Name': item.firstName,
    'Last Name': item.lastName,
    'Date of Birth': formatLocalTime(item.birthDay, 'MMM **,****'),
    Gender: item.gender === 1 ? 'Male' : 'Female',
    Phone: item.mobileNo,
    BVN: maskNumber(item.bvn),
    NIN: maskNumber(item.nin) || '--',
    Address: item.address || '--',
  }
  return (
    <ScrollView>
      {Object.entries(rows).map(([title, value]) => (
        <TextValue key={title} title={title} value={value} frameStyle={{ paddingVertical: px(7) }} />
      ))}
      <Notice text='If you need to modify your personal information, go to "My Profile" on the Me Page to make these changes.' />
    </ScrollView>
  )
}

/**
 * The sheet's props are spread first, so title and buttons cannot be overridden. OK does nothing
 * but close.
 */
export const OwnRecordSheet = ({ item, ...sheet }: { item?: Insured; visible: boolean; onClose: () => void }) => (
  <QBActionBar
    {...sheet}
    title="Buy Insurance for Myself"
    actionType="alert"
    okText="OK"
    onOK={sheet.onClose}
    content={<InsuredPersonCard item={item} />}
  />
)

/** The line on a product's page with the name of the insured person. */
export const InsuredLine = ({ insured, ...link }: { insured?: Insured; text: string; onPress: () => void }) => (
  <Box marginTop="spacingX6" paddingBottom="spacingX6" borderBottomWidth={1} borderColor="colorSeparateLine">
    <Text variant="fontT2" color="colorTextNormal">
      Insured:
    </Text>
    <Flex gap="spacingX4" marginTop="spacingX2">
      <Text flex={1} variant="fontT4_M" color="colorTextMain" numberOfLines={1}>
        {fullName(insured)}
      </Text>
      <Link {...link} />
    </Flex>
  </Box>
)
