export * from './VantalsStoryShareLinkModalRoute'
