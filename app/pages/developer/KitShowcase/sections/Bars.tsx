/*
 * Shows the bars of the kit: title bars, tabs, a search field and capsule tabs. The title bars
 * hold no state here, while the search field and the capsule tabs are controlled, so their values
 * live in Bars and come back through the setters. The tabs get their content as functions made by
 * a small helper.
 */
import { NavigatorBar } from 'app/components'
import { Box, IconFont, NavBar, QBCapsuleTabs, SearchBar, Tabs, Text, useTheme } from 'design-kit'
import { useState } from 'react'
import { Specimen } from '../Specimen'

/**
 * The id doubles as the title, so '5' becomes { id: '5', title: '5' }. The ids are strings, and
 * the chosen quantity has to be one of them to match a capsule.
 */
const quantities = ['1', '5', '10', '20', '50', '100', '200'].map(id => ({ id, title: id }))
/**
 * Takes the text now and returns a function that draws it later, so each entry of Tabs carries its
 * own content.
 */
const scene = (text: string) => () => (
  <Box padding="spacingX8">
    <Text color="colorTextNormal">{text}</Text>
  </Box>
)

export function Bars() {
  // The first NavigatorBar gets the opposite of the current theme: 'light' when it is 'dark',
  // otherwise 'dark'.
  const { colors, theme } = useTheme()
  // Both QBCapsuleTabs read and set this one value, so a choice in the scrolling row also moves
  // the mark in the wrapped one.
  const [quantity, setQuantity] = useState('5')
  const [search, setSearch] = useState('data')
  return (
    <>
      <Specimen title="NavBar" isWide>
        <NavBar
          title="Statement"
          navRight={<IconFont name="Download" accessibilityLabel="Download" size={24} onPress={() => {}} />}
        />
        <NavBar title="A title that is longer than the screen is wide" subTitle="Until today" closeable />
        <Box backgroundColor="colorPrimary">
          <NavBar isLinearGradient backIcon="light" title="On a colour" titleProps={{ color: 'iconWhite' }} />
        </Box>
      </Specimen>
      <Specimen title="NavigatorBar" isWide>
        <NavigatorBar
          title="Transactions"
          theme={theme === 'dark' ? 'light' : 'dark'}
          headerRight={<IconFont name="filter" accessibilityLabel="Filter" size={24} onPress={() => {}} />}
        />
        <NavigatorBar title="On a colour" theme="light" style={{ backgroundColor: colors.colorPrimary }} />
      </Specimen>
      <Specimen title="Tabs" isWide>
        <Box height={120}>
          <Tabs
            lazy
            scenes={[
              { key: '1', title: 'Available', scene: scene('Three coupons') },
              { key: '2', title: 'Used', scene: scene('None yet') },
              { key: '3', title: 'Expired', scene: scene('One coupon') },
            ]}
          />
        </Box>
      </Specimen>
      <Specimen title="SearchBar">
        <SearchBar value={search} onChange={setSearch} onClean={() => setSearch('')} />
      </Specimen>
      <Specimen title="QBCapsuleTabs: scrolling, on several lines">
        <QBCapsuleTabs scrollEnabled items={quantities} activeKey={quantity} onChange={setQuantity} />
        <QBCapsuleTabs items={quantities} activeKey={quantity} onChange={setQuantity} />
      </Specimen>
    </>
  )
}
