import { OCCUPATION_DATA, shortCutList } from '../options'

/** `item` marks the status that also needs an occupation. */
export const WORK_DATA = ['On Job', 'Freelancer', 'Unemployed', 'Student', 'Merchant'].map((name, code) => ({
  code,
  name,
  item: name === 'On Job',
}))

/** Grouped by first letter; most groups are empty. */
export const OCCUPATION_GROUPS = shortCutList.map(title => ({
  title,
  data:
    title === '#'
      ? [{ id: 17, content: 'Others' }]
      : OCCUPATION_DATA.filter(({ content }) => content.startsWith(title)),
}))

/** Not asked for their income. */
export const WITHOUT_INCOME = ['Unemployed', 'Student']
