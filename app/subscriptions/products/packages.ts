/** The packages of the print membership, by the key of their product. */
export const ClassicMonthlyPackageId = '2';
export const ClassicYearlyPackageId = '7';
/** The album is posted as soon as the plan is paid. */
export const ClassicYearlyWithScrapbookPackageId = '3';
export const FamilyMonthlyPackageId = '8';
export const FamilyYearlyPackageId = '9';

export const PrintSubscriptionPackages = [
  ClassicYearlyPackageId,
  ClassicMonthlyPackageId,
  FamilyMonthlyPackageId,
  FamilyYearlyPackageId,
];

export const packageIds = {
  classic: { monthly: ClassicMonthlyPackageId, yearly: ClassicYearlyPackageId },
  family: { monthly: FamilyMonthlyPackageId, yearly: FamilyYearlyPackageId },
};

export type PackageType = keyof typeof packageIds;
export type Period = keyof (typeof packageIds)[PackageType];
