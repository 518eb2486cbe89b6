import { CheckList, IconFont, List, ListItem, Switch } from 'design-kit'
import { useState } from 'react'
import { Specimen } from '../Specimen'

const ignore = () => {}
const rates = ['Daily', 'Weekly', 'Monthly'].map(title => ({ title, value: title }))

export function Lists() {
  const [isOn, setIsOn] = useState(true)
  return (
    <>
      <Specimen title="ListItem" isWide>
        <List
          header="Account"
          items={[
            { title: 'Phone number', extra: '+234 803 164 7725' },
            {
              title: 'E-mail',
              subTitle: 'For statements and receipts',
              extra: 'Add',
              arrow: 'horizontal',
              onPress: ignore,
            },
            { title: 'Account tier', extra: 'Tier 2', subExtra: '₦200,000 a day', arrow: 'down', onPress: ignore },
            { title: 'Next of kin', required: true, thumb: <IconFont name="me" size={24} />, arrow: 'horizontal' },
            { title: 'Address', wrap: true, extra: '14 Adeniyi Jones Avenue, Ikeja, Lagos, behind the old market' },
            { title: 'Name of the beneficiary as on the card', extra: 'Chidinma Adaeze Okafor-Williams' },
            { title: 'Not now', diabled: true, arrow: 'horizontal', onPress: ignore },
          ]}
        />
      </Specimen>
      <Specimen title="type: card">
        <ListItem
          type="card"
          backgroundColor="colorBackgroundGray"
          title="Auto save"
          brief="Every Friday"
          extra={<Switch checked={isOn} onChange={setIsOn} accessibilityLabel="Auto save" />}
        />
      </Specimen>
      <Specimen title="CheckList: one, several, disabled" isWide>
        <CheckList items={rates} value={['Weekly']} />
        <CheckList items={rates} value={['Daily', 'Monthly']} multiple />
        <CheckList items={rates} value={['Daily']} disabled />
      </Specimen>
    </>
  )
}
