import { graphql } from '../graphql/graphql';

const coverageFragment = graphql(`
  fragment SundrelCoverageFragment on Coverage {
    productCode
    productName
    creditPoints
    isCore
    isSelected
    isDefault
    allowChanges
    category
    type
    subType
    imageUrl
    daysCoverageWillBeLocked
    lockEndDate
    details {
      header
      footer
      benefits {
        valueStatement
      }
    }
  }
`);

/** Without the policy's `customer`: no screen shows name, address or number, and the cache lies in plain storage. */
const sundrelCoveragesFragment = graphql(
  `
  fragment SundrelFragment on Entitlement {
    isInitialState
    policy {
      contractId
      policyId
      categories
      categoryImageUrl
      description
      maxCreditPoints
      productCode
      productName
      productType
      isCustom
      coverages {
        ...SundrelCoverageFragment
      }
    }
    bundles {
      categories
      categoryImageUrl
      description
      maxCreditPoints
      productCode
      productName
      productType
      isCustom
      coverages {
        ...SundrelCoverageFragment
      }
    }
  }
`,
  coverageFragment,
);

/** The cache must keep each coverage inside its bundle: the same code has other flags in another one. */
export const getSundrelCoveragesQuery = graphql(
  `
  query getSundrelCoverages($contractNumber: String!, $zipCode: String!) {
    getSundrelCoverages(contractNumber: $contractNumber, zipCode: $zipCode) {
      ...SundrelFragment
    }
  }
`,
  sundrelCoveragesFragment,
);

export const updateSundrelCoverages = graphql(`
  mutation updateSundrelCoverages($input: UpdateSundrelCoveragesInput!) {
    updateSundrelCoverages(input: $input) {
      newPolicyId
      result
    }
  }
`);
