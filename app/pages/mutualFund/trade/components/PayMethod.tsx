/*
 * Lets the member choose the account for a payout. `usePayee` loads the accounts and holds the
 * choice and the terms, while `PayMethod` only draws the list and reports presses, so the page has
 * to pass the choice back in. Accounts are told apart by their type throughout, not by their place
 * in the list.
 */
import { FundIcon } from 'app/assets/mutualFund/pictures'
import { CachedImageView } from 'app/components'
import { FormCard, useTilloraNewcomer } from 'app/components/savings'
import { type PayeeAccount, queryAllPayeeAccount } from 'app/components/savings/service'
import { PayeeAccountType } from 'app/constants'
import { dataOf, useLoad } from 'app/request'
import { IconFont, px, Text, useTheme } from 'design-kit'
import { useState } from 'react'
import { StyleSheet, TouchableOpacity } from 'react-native'
import { useFundConsent } from './ConfirmFoot'

/**
 * An empty list is turned into a failure, so a page that waits for the accounts does not offer a
 * payout with nowhere to go.
 */
async function readAccounts() {
  const accounts = dataOf(await queryAllPayeeAccount())
  if (accounts.length === 0) throw new Error('There is no account to pay into')
  return accounts
}

/**
 * The account that a payout goes to, which is the first one until the member chooses another, and the terms to accept
 * for it.
 */
export function usePayee() {
  const accounts = useLoad(readAccounts)
  const newcomer = useTilloraNewcomer()
  const [chosen, choose] = useState<number>()
  // A first account of type 3 gives 3 until another is chosen. The 0 stands in while nothing has
  // loaded, and `??` keeps a chosen type of 0.
  const accountType = chosen ?? accounts.data?.[0]?.accountType ?? 0
  const isTillora = accountType === PayeeAccountType.TILLORA
  // The extra terms apply only to a newcomer who pays into that account type. Switching accounts
  // changes the terms listed but keeps the tick as it was.
  const consent = useFundConsent(isTillora && newcomer.data)
  return { accounts, accountType, choose, consent }
}

interface PayMethodProps {
  title?: string
  data?: PayeeAccount[]
  /** The type of the chosen account. */
  checkedIndex: number
  itemEvent: (accountType: number) => void
}

/**
 * An account without a type counts as type 0, both as its key and when it is compared with
 * `checkedIndex`.
 */
export function PayMethod({ title = 'Method', data = [], checkedIndex, itemEvent }: PayMethodProps) {
  const { colors } = useTheme()
  if (data.length === 0) return null
  return (
    <FormCard paddingBottom="spacingX2" accessibilityRole="radiogroup">
      <Text variant="fontT2" color="colorTextMain">
        {title}
      </Text>
      {data.map(({ accountType = 0, accountName, accountIcon }) => (
        <TouchableOpacity
          key={accountType}
          accessibilityRole="radio"
          aria-checked={accountType === checkedIndex}
          onPress={() => itemEvent(accountType)}
          style={styles.row}
        >
          {accountIcon ? (
            <CachedImageView source={{ uri: accountIcon }} style={styles.icon} />
          ) : (
            <FundIcon name="Assets" size={20} />
          )}
          <Text variant="fontT3_M" color="colorTextMain" fontSize={px(13)} flex={1}>
            {accountName}
          </Text>
          {accountType === checkedIndex && <IconFont name="confirm" size={px(20)} color={colors.colorPrimary} />}
        </TouchableOpacity>
      ))}
    </FormCard>
  )
}

const styles = StyleSheet.create({
  row: { height: px(44), flexDirection: 'row', alignItems: 'center', gap: px(8) },
  icon: { width: px(20), height: px(20) },
})
