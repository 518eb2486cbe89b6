/*
 * Builds the option objects for the dialogs around the check before borrowing: a failed check, the
 * consent to automatic repayment, and an outstanding loan that blocks a new one. Nothing here
 * opens a dialog; the caller hands the result to a message host's `show`. The overdue test is
 * exported so that the caller's tracking follows the same rule as the dialog's look.
 */
import { staticFile } from 'app/constants'
import { daysFromToday, numberFont } from 'app/utils'
import { Box, Flex, palette, px, Text } from 'design-kit'
import { Image, type ImageStyle } from 'react-native'
import type { BlockingOutstanding } from '../api/homeService'
import type { LoanMessageOptions } from '../components/loanMessages'
import { formatLoanHomeAmount } from '../shared/amounts'

/** The messages of the check before borrowing. */

const filled = (color: string) => ({ backgroundColor: color, borderColor: color })
/**
 * One object shared by several messages, so a change made to it through one of them would show in
 * the others.
 */
const BRAND_BUTTON = filled(palette.teal)

/**
 * The tint recolours every opaque pixel, so only the shape of the image file matters.
 */
export const getPreCheckFailIconStyle = (isDarkMode?: boolean): ImageStyle => ({
  width: 44,
  height: 44,
  resizeMode: 'contain',
  tintColor: isDarkMode ? '#FFFFFF' : palette.navy,
})

export const preCheckFailMessage = (content: string, isDarkMode?: boolean): LoanMessageOptions => ({
  headerImageSource: { uri: staticFile('icons/loan/notice.png') },
  headerImageStyle: getPreCheckFailIconStyle(isDarkMode),
  content,
  okText: 'Confirm',
  oKStyle: BRAND_BUTTON,
})

/**
 * `name` serves as the React key and as the file path: in dark mode the first becomes
 * `loan/alerts/wallet-dark.png`.
 */
const PARTIES = [
  { name: 'loan/alerts/wallet', size: 48 },
  { name: 'loan/alerts/connector', size: 20 },
  { name: 'loan/alerts/agent', size: 48 },
]

/**
 * Holds only text and look. The caller adds `onPress` and `onClose` to learn the answer, as
 * `askForAutoRepayment` does.
 */
export const autoRepaymentMessage = (isDarkMode?: boolean): LoanMessageOptions => ({
  title: 'Automatic Repayment Authorization',
  icon: (
    <Flex alignItems="center" gap="spacingX6">
      {PARTIES.map(({ name, size }) => (
        <Image
          key={name}
          source={{ uri: staticFile(`${name}${isDarkMode ? '-dark' : ''}.png`) }}
          style={{ width: px(size), height: px(size) }}
        />
      ))}
    </Flex>
  ),
  content:
    'You authorise us to debit the balance on your Kovalo Account, Kovalo Business Account and any bank account linked to your user account, of the loan repayment sum on the due date in accordance with the terms of the direct debit mandate.',
  okText: 'Agree',
  oKStyle: BRAND_BUTTON,
})

/** A loan is not overdue on its due day. */
export const isOutstandingOverdue = ({ repaymentDate }: BlockingOutstanding) =>
  (daysFromToday(repaymentDate, Date.now()) ?? 0) < 0

export function outstandingMessage(
  info: BlockingOutstanding,
  isDarkMode: boolean | undefined,
  repay: () => void,
): LoanMessageOptions {
  // Decides the buttons as well as the colour. One day past due gives a single "Repay" button,
  // wired through `onPress`; otherwise "Repay" is the second of two, wired through
  // `rightBtnPress`. A date without a day count is taken as 0 days, so not overdue.
  const isOverdue = isOutstandingOverdue(info)
  const red = isDarkMode ? '#F93636' : palette.red
  return {
    title: info.dialogTitle || 'Reminder',
    content: (
      <>
        <Text variant="fontT3" color="colorTextNormal" textAlign="center">
          {info.dialogMessage || 'Repay the full loan first before applying for a new one'}
        </Text>
        <Box
          alignItems="center"
          gap="spacingX2"
          marginTop="spacingX8"
          padding="spacingX6"
          borderRadius="borderRadiusX6"
          backgroundColor="colorBackgroundGray"
        >
          <Text variant="fontT2" color="colorTextNormal">
            {info.dialogSubTitle || info.subTitle || 'Upcoming Repayment'}
          </Text>
          <Text color="colorTextMain" style={numberFont(px(20), isOverdue ? red : undefined)}>
            {formatLoanHomeAmount(info.amount)}
          </Text>
        </Box>
      </>
    ),
    ...(isOverdue
      ? { okText: 'Repay', oKStyle: filled(red), onPress: repay }
      : { twoButtons: ['Cancel', 'Repay'], oKStyle: BRAND_BUTTON, rightBtnPress: repay }),
  }
}
